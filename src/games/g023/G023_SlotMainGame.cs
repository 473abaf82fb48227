using static Kavora.Client.SlotStateBase;
using Sound = Kavora.Games.G023.G023_SoundSystem.Sound;

namespace Kavora.Games.G023;

/// <summary>The base game and the free games: spins with suspense and the imp's shows, the way to the map and back.</summary>
public sealed partial class G023_SlotMainGame : RoundMainGame
{
    private const int Rows = 3;
    public const int MainReels = 5;

    private const float FlightTime = .6f;

    public G023_GameManager g023_GameManager;

    private readonly ReelSuspense _suspense;
    private readonly JackpotReelLights _lights;
    private readonly Flights _flights;

    public static G023_SlotMainGame Instance => Only<G023_SlotMainGame>.Instance;

    protected override G023_GameManager Hub => g023_GameManager;

    protected override int SymbolReels => MainReels;

    protected override AudioSourceCtrl? Music => Hub.Music;

    protected override bool AddsWin => Hub.bInFreeGame;

    protected override bool MayLand => base.MayLand && !Hub.reelAction.bReelAction;

    private new G023_GameData Data => Hub.gameData;

    private G023_SoundSystem Sounds => Hub.soundSystem;

    private G023_WinSymbolSystem Wins => Hub.winSymbolAniSystem;

    private bool IsJackpotOpen => Data.collectGameType == Gs.EnumCollectGameType.CollectG023Fastjp;

    public override void CollectedMoneyCB()
    {
        base.CollectedMoneyCB();
        PlayMusic();
    }

    public override void WaitShowFreeStartCB() => Run(WaitFreeStart());

    public override void WaitFreeFinishCB() => Run(WaitFreeCollect());

    public override void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum) => G023_WinSymbolSystem.ReelFaceExtraInfoCheck(face, symbol, iFaceNum);

    protected override void OnCreated()
    {
        base.OnCreated();
        Only<G023_SlotMainGame>.Enter(this);
    }

    protected override void SpinBegins()
    {
        base.SpinBegins();
        _lights.Flash(false);
    }

    protected override int MoreWraps(int reel) => Wins.MoreWraps(reel);

    /// <summary>Once suspense begins, each later reel is held too: a wild one passes it on, and the sixth takes it only with a jackpot.</summary>
    protected override int FocusBegins(int reel)
    {
        if (reel == MainReels)
        {
            Sounds.Play(Sound.G023_G001_SE_JackpotReel);
            _lights.FocusFrame.Active = true;
            return -1;
        }

        if (Wins.IsWildReel(reel))
        {
            Reels.m_iNextChangeSymbolCount = 0;
        }
        else
        {
            _suspense.Begin(reel);
        }

        return reel + 1 < MainReels || Hub.iFastJpResult != 0 ? reel + 1 : -1;
    }

    protected override void ReelWaitStopCB(int reel)
    {
        if (reel == MainReels)
        {
            _lights.FocusFrame.Active = false;
            Sounds.Stop(Sound.G023_G001_SE_JackpotReel);
        }
        else
        {
            _suspense.End(reel);
        }

        Wins.Land(reel, bStopClicked);
    }

    protected override IEnumerator<Wait> BeforeWins()
    {
        if (IsJackpotOpen)
        {
            yield return Wait.For(CollectJackpot());
        }

        yield return Wait.For(Hub.reelAction.ReelActionAtStop());
        yield return Wait.For(base.BeforeWins());
    }

    protected override IEnumerator<Wait> Leave(Gs.EnumGameType feature) => feature switch
    {
        Gs.EnumGameType.GameSuperfree => LeaveForMap(Hub.superFreeGame.SetSpecialCB),
        Gs.EnumGameType.GameClassic => LeaveForMap(Hub.classicSlotsManager.SetSpecialCB),
        _ => GoOnAnyway(feature),
    };

    /// <summary>The jackpot is collected before anything else of the spin is shown, and goes straight to the player's coins.</summary>
    private IEnumerator<Wait> CollectJackpot()
    {
        decimal win = Data.decCollectGameWin;
        _lights.Flash(true);
        yield return Seconds(1.5f);
        yield return Wait.For(Hub.panelManager.ShowJackpotBoard(win, Hub.iFastJpResult));
        Hub.barTopGame.AddUserMoneyAnimation(win, 1);
        Hub.gameJpManager!.SetJpNumByType(Hub.iFastJpResult - 1);
        yield return Seconds(.5f);
    }

    private bool ShowCollectAni() =>
        Hub.collectBar.Send(_flights, Wins.Fire(symbol => symbol == G023_WinSymbolSystem.Wild).Select(wild => wild.Cell), FlightTime);

    private IEnumerator<Wait> LeaveForMap(Action takeStates)
    {
        ClearWins();
        yield return Seconds(FlightTime);
        Sounds.FadeOut(Hub.Music);
        takeStates();
        slotStateBase.m_slotState = SlotGameState.WaitShowSpecialStart;
    }
}
