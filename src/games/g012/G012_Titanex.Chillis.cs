using Sound = Kavora.Games.G012.G012_SoundSystem.Sound;

namespace Kavora.Games.G012;

/// <summary>Chillis open one after another, each with a request of its own. The last reply says what the next one holds.</summary>
public sealed partial class G012_Titanex
{
    private readonly HashSet<int> _jackpotsWon = [];

    /// <summary>The reel of the chilli that is being opened.</summary>
    public Curve_Spr_Text_ReelMgr? chilliReelMgr;

    private bool _isReelTurning;

    protected override void OnFixed()
    {
        base.OnFixed();
        if (_isReelTurning)
        {
            ChilliReelAction(chilliReelMgr!);
        }
    }

    /// <summary>The reel knows its result from the reply before, and waits for none.</summary>
    private static void ChilliReelAction(Curve_Spr_Text_ReelMgr reels)
    {
        reels.ReelUpdate();
        if (reels.m_iReelStopCount == 0 && reels.m_vecReel[0].m_iChangeSymbolCount >= reels.m_iFirstStopTimes)
        {
            reels.SetReelResultAndStop(0);
            reels.m_iReelStopCount++;
        }
    }

    private void SetChilliReelRecover()
    {
        foreach (var (chilli, opened) in chilliReelSaving.Zip(Data.extraInfo.WheelsGames?.WheelGame ?? []))
        {
            chilli.ShowPrize(opened.PrizeType[0], opened.PrizeCoins[0]);
            Burn(JackpotOf(opened, 0));
            chilliCount++;
        }
    }

    /// <summary>The jackpot at a place of the reel, 0 for the smallest; below zero for coins.</summary>
    private static int JackpotOf(Gs.G012WheelGame wheel, int place) => G012_SpriteStore.KindOf(wheel.PrizeType[place]) - 1;

    private void Burn(int jackpot)
    {
        if (jackpot >= 0)
        {
            _jackpotsWon.Add(jackpot);
            Screen.BurnJackpot(jackpot);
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
            yield return Wait.For(ShowChilliResult(chilli, JackpotOf(wheel, wheel.WinLocate)));
            chilliCount++;
        }
    }

    /// <summary>The next chilli waits for the reply that says what it holds.</summary>
    private IEnumerator<Wait> ShowChilliResult(G012_ChilliReelCtrl chilli, int jackpot)
    {
        Burn(jackpot);
        yield return chilli.reelMgr is null ? Wait.While(() => chilli.transition.Node.Active) : Wait.Seconds(1);
        yield return Reply();
    }

    /// <summary>A small chilli opens by itself.</summary>
    private IEnumerator<Wait> OpenChilli(G012_ChilliReelCtrl chilli)
    {
        yield return Wait.For(Explode(chilli));
        var wheel = Data.extraInfo.WheelGame;
        chilli.ShowPrize(wheel.PrizeType[wheel.WinLocate], wheel.PrizeCoins[wheel.WinLocate]);
        Link.SendStep();
    }

    /// <summary>A large chilli waits for the player, then its reel turns.</summary>
    private IEnumerator<Wait> SpinChilli(G012_ChilliReelCtrl chilli, Curve_Spr_Text_ReelMgr reels)
    {
        chilliReelMgr = reels;
        chilli.TakeWheel(Data.extraInfo.WheelGame);
        chilli.btnCB = () => chilli.pressObj.Node.Active = false;
        chilli.pressObj.Node.Active = true;
        Screen.ShowTNXMsg(showed: true, remaining: false);
        yield return Wait.While(() => chilli.pressObj.Node.Active);
        yield return Wait.For(OnPressPlayEvent(chilli));
        reels.m_iReelStopCount = 0;
        reels.ReelDistanceInit();
        reels.SpinReel();
        Sounds.Play(Sound.TNXWheelLoop);
        _isReelTurning = true;
        yield return Wait.Until(() => reels.CheckReelStop(0));
        _isReelTurning = false;
        ChilliWheelStop();
    }

    private IEnumerator<Wait> OnPressPlayEvent(G012_ChilliReelCtrl chilli)
    {
        Screen.ShowTNXMsg(showed: false, remaining: false);
        yield return Wait.For(Explode(chilli));
        chilli.Uncover();
        shakeEfx.Shake(.5f, 4);
        yield return .5f;
        Link.SendStep();
    }

    private void ChilliWheelStop()
    {
        Sounds.Stop(Sound.TNXWheelLoop);
        Sounds.Play(Sound.TNXWheelStop);
        shakeEfx.Shake(1, 6);
    }

    private IEnumerator<Wait> Explode(G012_ChilliReelCtrl chilli)
    {
        chilli.Explode();
        Sounds.Play(Sound.TNXChilliAward);
        yield return .5f;
        chilli.transition.Play();
        yield return 1;
    }
}
