/*
 * Draws one tracking card for each sample execution, followed by a pill with a badge. The samples
 * combine a status with the days left, and the card receives both next to a fixed end date.
 */
import { SellMoreType, storeExecutionStatus } from '@/config/constants/activities';
import { Example } from '@/controls/Example';
import { InMarket } from '@/controls/InMarket';
import { PointsPill } from '@/features/sellMore/components/PointsPill';
import { SectionTracking } from '@/features/sellMore/components/SectionTracking';

const { Pending, Approved, Rejected } = storeExecutionStatus;

/**
 * Two entries are Pending and differ in daysLeft alone, 5 against 0, which is what sets "Too late"
 * apart. The name also serves as React key, data id and store id, so it must stay unique.
 */
const executions = [
  { name: 'To do', status: Pending, daysLeft: 5 },
  { name: 'Too late', status: Pending, daysLeft: 0 },
  { name: 'Approved', status: Approved, daysLeft: 0 },
  { name: 'Rejected', status: Rejected, daysLeft: 5 },
];

export default function Challenges() {
  return (
    <InMarket>
      {executions.map(({ name, status, daysLeft }, index) => (
        <Example key={name} name={name}>
          <SectionTracking
            sellMoreType={SellMoreType.StoreExecution}
            data={{ id: name, activeEndDate: '31/12/2030', store: { id: name, status, totalPointAvailable: 1500 } }}
            index={index}
            targetName="A rack beside the till"
            daysLeft={daysLeft}
            getTargetEndDate={date => `Until ${date}`}
            handleFirstPositionModal={() => {}}
          />
        </Example>
      ))}
      <Example name="Badge and pill">
        <PointsPill badge="Earn up to" points="1,500 points" />
      </Example>
    </InMarket>
  );
}
