namespace Kavora.Games.G030;

/// <summary>The lock of a jackpot's bar. It says nothing of the bet with which the machine opens.</summary>
public sealed class G030_JackpotLock(NumberAnimation_GameJp_UGUI amount, Action press) : BarLock(amount, press)
{
    public override void Show(bool isLocked, bool withHint, bool isAtOnce, Action changed) => base.Show(isLocked, withHint && !isAtOnce, isAtOnce, changed);
}
