using static Kavora.Client.SoundSystemCommon_Slot;
using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;
using Sound = Kavora.Games.G041.G041_SoundSystem.Sound;

namespace Kavora.Games.G041;

/// <summary>The spins of all games: wilds that are thrown and collected, lanterns that land, and the way to the wheels.</summary>
public sealed partial class G041_SlotMainGame : FeatureMainGame
{
    public G041_GameManager g041_gameManager;

    private readonly G041_SlotWheelGame g041_slotWheelGame;

    /// <summary>No lanterns have opened the wheel under way, but a panel that could hold no more.</summary>
    public bool IsByFullPanel { get; private set; }

    protected override G041_GameManager Hub => g041_gameManager;

    protected override bool MayStop => !Hub.wildHitManager.isHitWilds && Hub.forecastSystem.isForecastFinish;

    protected override ResumeRow[] Resumes =>
    [
        new(null, CollectG041WheelGame, null, () => g041_slotWheelGame.Begin(Phase.Play)),
        new(GameWheel, null, null, () => g041_slotWheelGame.Begin(Phase.Play)),
        new(GameSuper, null, null, () => g041_slotWheelGame.Begin(Phase.Play)),
    ];

    private G041_SoundSystem Sounds => Hub.soundSystem;

    private SlotWinSymbols Wins => Hub.winSymbolSystem;

    public override void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum) => Hub.wildCells.Dress(face, symbol);

    protected override void TakeRecord(Gs.ReConnectInfo round) => Hub.gameData.Take(round.G041ExtraInfo);

    protected override void ShowSavedRound()
    {
        base.ShowSavedRound();
        Hub.wildCells.Settle(HasSpunFree ? Rounds.ReelScreenTable : Data.bgScreenTable);
    }

    protected override void SpinBegins()
    {
        base.SpinBegins();
        Hub.wildHitManager.isHitWilds = false;
        Hub.wildCells.AreTurning = true;
        Hub.wildCells.Clear();
    }

    protected override bool HoldsReels() => !Hub.wildHitManager.isHitFinish || Hub.forecastSystem.HoldsReels;

    protected override int FocusBegins(int reel)
    {
        Hub.suspense.Begin(reel);
        return reel + 1;
    }

    protected override void ReelWaitStopCB(int reel)
    {
        Hub.suspense.End(reel);
        if (!Wins.Shows((reel, reel), Colours.Lanterns))
        {
            base.ReelWaitStopCB(reel);
            return;
        }

        bool isFirst = !Wins.Shows((0, reel - 1), Colours.Lanterns);
        Sounds.Play(reel == Reels.Count - 1 ? Sound.G041_SE_ScatterStop_Reel5 : isFirst ? Sound.G041_SE_ScatterStopC : Sound.G041_SE_ScatterStopB);
    }

    protected override void ReelStopOverCB(int reel)
    {
        Hub.wildCells.HideTails(reel);
        Wins.ShowStopSymbols(reel, Colours.Lanterns);
    }

    protected override IEnumerator<Wait> BeforeWins()
    {
        Hub.wildCells.AreTurning = false;
        yield return Wait.Until(() => Hub.forecastSystem.isForecastFinish);

        yield return Wait.For(Hub.wildCollectManager.ShowCollectWild());
    }

    /// <summary>The wheel has shown what won the free games.</summary>
    protected override IEnumerator<Wait> ShowTrigger(bool isMore)
    {
        yield return Seconds(.5f);
    }

    protected override IEnumerator<Wait> Leave(Gs.EnumGameType feature) =>
        feature is GameWheel or GameSuper ? LeadTo(g041_slotWheelGame.Begin, ShowWheelTrigger()) : base.Leave(feature);

    private IEnumerator<Wait> ShowWheelTrigger()
    {
        var lanterns = Hub.gameData.TriggerOf(GameBase, Data.nextGameType)?.HitWinTable;
        IsByFullPanel = lanterns is not { Points.Count: > 0 };
        SetButton(SpinBtnState.Disable);
        yield return Seconds(Data.vecWinFacePos.Count > 0 ? 1.5f : .5f);
        ClearWins();
        yield return MusicFades();
        Play(SlotCommonAudioSource.SE_Slot_Alarm);
        Wins.Dance(lanterns);
        Hub.wildPanelManager.ShowFinalSelectedWildPanel();
        yield return Seconds(2);
        Hub.mapManager.AdvanceMapState();
        if (Hub.gameData.IsSuper)
        {
            Hub.wildPanelManager.ShowGoldWildPanel();
        }

        yield return Seconds(1.5f);
    }
}
