using static Kavora.Client.SoundSystemCommon_Slot;
using static Kavora.Games.G002.G002_SoundSystem;
using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Games.G002;

/// <summary>The base game: spins, lanterns and sun coins that land, the way into features and back.</summary>
public sealed partial class G002_SlotMainGame : FeatureMainGame
{
    public const int Scatter = 0;
    public const int Wild = 1;
    public const int MainReels = 5;
    public const int FirstVisibleFace = 2;
    public const int VisibleRows = 3;

    public G002_GameManager m_G002_GameManager;

    private readonly G002_Special_JpGame _coins;

    protected override G002_GameManager Hub => m_G002_GameManager;

    protected override bool AddsWins => base.AddsWins || Hub.m_bShowJpWin;

    protected override WayBack[] WaysBack =>
    [
        new(GameJp, null, null, WithinFree(() => _coins.Begin(Phase.Play))),
        new(null, CollectQuivanneJp, null, WithinFree(() => _coins.Begin(Phase.Play))),
        FreeGamesUnderWay,
        FreeTotal,
    ];

    private G002_SoundSystem Sounds => Hub.soundSys;

    private new G002_GameData Data => Hub.m_G02_GameData;

    /// <summary>An automatic spin that names no total is paid by its own win.</summary>
    public override void CollectedMoneyCB()
    {
        base.CollectedMoneyCB();
        if (!IsByHand && Data is { decTotalWinNum: 0, decWinNum: > 0 })
        {
            Hub.barTopGame.AddUserMoneyAnimation(Data.decWinNum, .5f);
        }
    }

    protected override void SpinBegins()
    {
        base.SpinBegins();
        Array.Clear(Hub.m_vecScatterPlaySound);
    }

    /// <summary>Lanterns ring as long as they can still win. Reels that the player has stopped land together and sound as one.</summary>
    protected override void ReelWaitStopCB(int reel)
    {
        bool[] rings = Hub.m_vecScatterPlaySound;
        int stopped = Reels.iStopFinishReel;
        bool isAlone = !bStopClicked || reel < stopped;
        if (isAlone ? rings[reel] : reel == MainReels - 1 && rings[2] && rings.Skip(stopped).Contains(true))
        {
            Sounds.Play(SoundG002.SE_Quivanne_ScatterStop + reel);
        }
        else
        {
            Play(SlotCommonAudioSource.SE_Slot_ReelStop);
        }
    }

    protected override IEnumerator<Wait> WaitShowWin()
    {
        yield return Wait.For(base.WaitShowWin());
        Hub.m_bShowJpWin = false;
    }

    protected override IEnumerator<Wait> LeadTo(Gs.EnumGameType feature) => feature == GameJp ? Begin(_coins) : base.LeadTo(feature);

    /// <summary>After coins that the last free spin has spilled, the total comes without a pause.</summary>
    protected override IEnumerator<Wait> GoOnBase()
    {
        if (Data.currentGameType != GameJp || !Hub.bInFreeGame)
        {
            return base.GoOnBase();
        }

        ResumeFree();
        return GameWait.Nothing();
    }

    /// <summary>After a feature the bazaar is still until the next spin, unless a great win has given the tune back that was silenced for it.</summary>
    protected override void BringMusicBack()
    {
        if (Hub.bInFreeGame || (IsBigWin && Cues.Music!.Source.IsPlaying))
        {
            base.BringMusicBack();
        }
    }

    /// <summary>What has won free games dances to the alarm.</summary>
    protected override IEnumerator<Wait> ShowTrigger(bool isMore)
    {
        ClearWins();
        yield return MusicFades();
        SoundAlarm();
        var wins = Hub.winSymbolAniSystem;
        wins.showWinFace = Data.TriggerOf(isMore ? GameFree : GameBase)?.HitWinTable;
        wins.ShowScatterAni();
        yield return 2;
    }

    /// <summary>Sun coins throw coins into the bowl once their reel stands still.</summary>
    protected override void ReelStopOverCB(int reel)
    {
        var wins = Hub.winSymbolAniSystem;
        for (int row = 0; row < VisibleRows; row++)
        {
            if (WinSymbols.SymbolAt(reel, row) == Wild)
            {
                wins.ShowWildAniByNum(reel, row);
                Hub.jpPanelAndBowl.ShowCoinFly(wins.MiddleOf(reel, row));
            }
        }

        if (WinSymbols.Shows(HeardWith(reel), Wild))
        {
            Sounds.Play(SoundG002.SE_Quivanne_WildCollectA + reel);
        }
    }
}
