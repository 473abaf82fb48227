using Sound = Kavora.Games.G012.G012_SoundSystem.Sound;

namespace Kavora.Games.G012;

/// <summary>Chillis open one after another, each with a request of its own. The last reply says what the next one holds.</summary>
public sealed partial class G012_Titanex
{
    private Curve_Spr_Text_ReelMgr? _turning;
    private bool _isPressed;

    protected override void OnFixed()
    {
        base.OnFixed();
        if (_turning is not { } reels || !GamePauseSystem.CheckActTypeCanRun(GamePauseSystem.ActType.LowLevel))
        {
            return;
        }

        reels.ReelUpdate();
        if (reels.m_iReelStopCount == 0 && reels.m_vecReel[0].m_iChangeSymbolCount >= reels.m_iFirstStopTimes)
        {
            reels.SetReelResultAndStop(0);
            reels.m_iReelStopCount++;
        }
    }

    private IEnumerator<Wait> ShowTitanexChilliResult()
    {
        yield return Wait.EndOfFrame;
        while (Data.nextGameType == Gs.EnumGameType.GameWheel)
        {
            var chilli = chilliReelSaving[chilliCount];
            var wheel = Data.extraInfo.WheelGame;
            yield return Wait.For(chilli.reelMgr is { } reels ? SpinChilli(chilli, reels) : OpenChilli(chilli));
            yield return Wait.Until(() => g012gm.gameNetwork.bReceiveSpinResponse);
            if (JackpotNames.Named(wheel.PrizeType[wheel.WinLocate]) is { } jackpot)
            {
                yield return Wait.For(g012gm.Boards.Tell(jackpot, ServerNumber.Decimal(wheel.PrizeCoins[wheel.WinLocate]), "g012_from_chilli"));
            }

            chilliCount++;
        }

        bTitanexFinished = true;
    }

    /// <summary>A small chilli opens by itself.</summary>
    private IEnumerator<Wait> OpenChilli(G012_ChilliReelCtrl chilli)
    {
        yield return Wait.For(Explode(chilli));
        var wheel = Data.extraInfo.WheelGame;
        chilli.ShowPrize(wheel.PrizeType[wheel.WinLocate], wheel.PrizeCoins[wheel.WinLocate]);
        g012gm.gameNetwork.SendSpinRequest(Bar.m_iBetRangeUse);
        yield return Seconds(.5f);
        yield return Wait.While(() => chilli.transition.Node.Active);
    }

    /// <summary>A large one waits for the player, then its reel turns.</summary>
    private IEnumerator<Wait> SpinChilli(G012_ChilliReelCtrl chilli, Curve_Spr_Text_ReelMgr reels)
    {
        chilli.TakeWheel(Data.extraInfo.WheelGame);
        _isPressed = false;
        chilli.pressObj.AddClick(() => _isPressed = true);
        chilli.pressObj.Node.Active = true;
        Screen.ShowTNXMsg(true, false);
        yield return Wait.Until(() => _isPressed);
        chilli.pressObj.Node.Active = false;
        Screen.ShowTNXMsg(false, false);
        yield return Wait.For(Explode(chilli));
        chilli.Uncover();
        shakeEfx.Shake(.5f, 4);
        yield return Seconds(.5f);
        g012gm.gameNetwork.SendSpinRequest(Bar.m_iBetRangeUse);
        reels.m_iReelStopCount = 0;
        reels.ReelDistanceInit();
        reels.SpinReel();
        Sounds.Play(Sound.TNXWheelLoop);
        _turning = reels;
        yield return Wait.Until(() => reels.CheckReelStop(0));
        _turning = null;
        Sounds.Stop(Sound.TNXWheelLoop);
        Sounds.Play(Sound.TNXWheelStop);
        shakeEfx.Shake(1, 6);
        yield return Seconds(1);
    }

    private IEnumerator<Wait> Explode(G012_ChilliReelCtrl chilli)
    {
        chilli.Explode();
        Sounds.Play(Sound.TNXChilliAward);
        yield return Seconds(.5f);
        chilli.transition.Play();
        yield return Seconds(.4f);
    }
}
