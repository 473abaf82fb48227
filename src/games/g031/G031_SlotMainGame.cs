using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;
using Sound = Kavora.Games.G031.G031_SoundSystem.Sound;

namespace Kavora.Games.G031;

/// <summary>The paid spins with their power reels, the way into the respin, and the way back in.</summary>
public sealed partial class G031_SlotMainGame : FeatureMainGame
{
    /// <summary>With so many Surgecoins each further power reel is held in suspense.</summary>
    private const int OneShort = 2;

    protected override G031_GameManager Hub { get; }

    /// <summary>The reel after the one that brings the second Surgecoin.</summary>
    internal int FocusReel { get; set; } = -1;

    protected override WayBack[] WaysBack =>
    [
        new(GameVoltaris, null, null, () => Hub.voltaris.Begin(Phase.Play)),
        new(GameBase, null, null, () => Hub.voltaris.Begin(Phase.Play), () => Data.currentGameType != GameBase && !IsUnplayed),
    ];

    private bool IsUnplayed => Data is { currentGameType: GameNone, collectGameType: CollectNone };

    private G031_SoundSystem Sounds => Hub.soundSystem;

    private G031_WinSymbolSystem Wins => Hub.winSymbolAniSystem;

    private List<G031_LightningSymbolReel> PowerReels => Wins.listBG_LightningSymbolTemp;

    public override void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum) => Wins.Veil(face);

    /// <summary>The stop button stays as long as power reels turn.</summary>
    public override void WaitStopCB()
    {
        if (PowerReels.Count == 0)
        {
            base.WaitStopCB();
        }
    }

    protected override void ReelsStopped()
    {
        PowerReels.ForEach(power => power.StopImmediately());
        Sounds.Stop(Sound.G031_SE_PowerReel_C1_ReadyHand);
    }

    /// <summary>The grids of the respin have a tape of their own.</summary>
    protected override bool RunsOnMainReels(Gs.EnumGameType game) => game == GameBase;

    protected override void SpinBegins()
    {
        base.SpinBegins();
        Hub.SetRockLionWinAni(false);
    }

    protected override void ShowSavedRound()
    {
        base.ShowSavedRound();
        Wins.ShowLightningSymbolSprite();
    }

    /// <summary>The reel in focus waits as long as the one before it.</summary>
    protected override int MoreWraps(int reel) => reel == 1 && FocusReel == 1 ? ReelPace.Normal.First - ReelPace.Normal.Rest : 0;

    protected override void ReelWaitStopCB(int reel)
    {
        if (Wins.LightningSymbolStopAni(reel))
        {
            Sounds.Play(Sound.G031_SE_PowerReel_Stop);
        }
        else
        {
            base.ReelWaitStopCB(reel);
        }
    }

    protected override IEnumerator<Wait> WaitShowResult()
    {
        yield return Wait.For(ReleasePowerReels());
        yield return Wait.For(Wins.ShowLightningSymbolAni());
        SetButton(SpinBtnState.Disable);
        yield return .2f;
        Wins.ShowLightningSymbolSprite();
        if (Data.decWinNum > 0)
        {
            Wins.ShowWinSymbol();
            Hub.SetRockLionWinAni(true);
        }

        bPassShowWin = true;
    }

    protected override IEnumerator<Wait> LeadTo(Gs.EnumGameType feature) => feature == GameVoltaris ? LeaveForRespin() : base.LeadTo(feature);

    /// <summary>Releases the power reels one after another: slowly while one Surgecoin is missing, and with a breath after it has come.</summary>
    private IEnumerator<Wait> ReleasePowerReels()
    {
        int surgecoins = 0;
        for (int i = 0; i < PowerReels.Count && !bStopClicked; i++)
        {
            var power = PowerReels[i];
            bool followsSurgecoin = i > 0 && PowerReels[i - 1].SymID == StormSymbols.Surgecoin;
            if (surgecoins == OneShort)
            {
                yield return Wait.For(HoldInSuspense(power, followsSurgecoin ? 0 : .8f));
                power.Release();
            }
            else
            {
                if (surgecoins == OneShort + 1 && followsSurgecoin)
                {
                    yield return UnlessStopped(.5f);
                }

                power.Release();
                yield return UnlessStopped(.6f);
            }

            surgecoins += power.SymID == StormSymbols.Surgecoin ? 1 : 0;
        }
    }

    private IEnumerator<Wait> HoldInSuspense(G031_LightningSymbolReel power, float after)
    {
        yield return UnlessStopped(after);
        if (!bStopClicked)
        {
            power.Focus();
            Sounds.Play(Sound.G031_SE_PowerReel_C1_ReadyHand);
            yield return UnlessStopped(.5f);
        }
    }

    private Wait UnlessStopped(float seconds) => GameWait.Until(() => bStopClicked, seconds);

    private IEnumerator<Wait> LeaveForRespin()
    {
        yield return 1;
        ClearWins();
        Sounds.FadeOut(Music!);
        Wins.ShowSpecialAppearAni();
        SoundAlarm();
        Hub.SetRickGodVoltarisAni(true);
        yield return 2.5f;
        Hub.voltaris.Begin();
    }
}
