/*
 * Names the steps that ClassicSlots.OnFrame switches on; None lets it idle.
 */
namespace Kavora.Client;

public enum ClassicSlotsState
{
    None = 0,
    WaitStart = 1,
    WaitSpin = 2,
    WaitStop = 3,
    ShowResult = 4,
    CheckState = 5,
    WaitFinish = 6,
}
