Pod::Spec.new do |s|
  s.name           = 'CallState'
  s.version        = '1.0.0'
  s.summary        = 'Tells the app when a call comes in and when it is over.'
  s.author         = ''
  s.homepage       = 'https://docs.expo.dev/modules/'
  s.platforms      = { :ios => '16.4' }
  s.source         = { git: '' }
  s.static_framework = true
  s.dependency 'ExpoModulesCore'
  s.frameworks     = 'CallKit'
  s.source_files   = '*.swift'
end
