using static Kavora.Games.G016.G016_SoundSystem;

namespace Kavora.Games.G016;

/// <summary>Leads to a building of the map and through its falling coins, and tells the server which of them were broken.</summary>
public sealed class G016_PickGameManager : SlotFeature
{
    private const float AfterField = 1.5f;

    /// <summary>The number of the last pick.</summary>
    public int gClickedCoinCountNum;

    private readonly G016_GameManager _hub;
    private readonly PickQueue _picks;

    public G016_PickGameManager(SlotStage stage, G016_GameManager hub)
        : base(new Node(stage.Screen, "pick-logic"))
    {
        _hub = hub;
        _picks = new PickQueue(Node, picks => hub.gameNetwork.SendSpinRequestForPickGame(picks), () => hub.gameNetwork.bReceiveSpinResponse);
        hub.pickGameTrans = stage.PassageTo(SlotStage.Pick);
    }

    public override bool IsAtAverage => true;

    /// <summary>The picks of the falling coins. Of a win that only waits to be collected the server may tell no more.</summary>
    private Gs.G016Pick Picks => _hub.gameData.extraInfo.PickInfo ?? new Gs.G016Pick();

    public void CountClickCoin() => _picks.Add(++gClickedCoinCountNum);

    protected override IEnumerator<Wait> Intro()
    {
        yield return Wait.For(_hub.mapManager.FeatureOver());
        _hub.soundSys.Stop(Music.G016_BGM_Main);
        yield return Wait.For(_hub.panelManager.TellPickGameStart(Picks.TotalPickgameTimes));
        yield return Wait.For(_hub.pickGameTrans.Play(StartField));
    }

    /// <summary>Goes on with the coins that are left.</summary>
    protected override void Restore()
    {
        _hub.coinCollectBar.Restart();
        StartField();
    }

    protected override IEnumerator<Wait> Play()
    {
        yield return Wait.Until(() => Picks.NowPickgameTimes == Picks.TotalPickgameTimes);
    }

    protected override IEnumerator<Wait> Collect()
    {
        _hub.soundSys.Stop(Music.G016_BGM_PickObanBonus);
        yield return Wait.For(_hub.panelManager.ShowPickGameCollect(Data.decCollectGameWin));
        yield return _hub.pickGameTrans.Show();
        _hub.pickGame.ResetGameBackGround();
        yield return AfterField;
        _hub.coinCollectBar.FollowCount();
        _hub.soundSys.KeepPlaying(Music.G016_BGM_Main);
    }

    private void StartField()
    {
        gClickedCoinCountNum = Picks.NowPickgameTimes;
        _hub.soundSys.KeepPlaying(Music.G016_BGM_PickObanBonus);
        _hub.pickGame.Begin([.. Prizes(Picks).Skip(Picks.NowPickgameTimes)]);
    }

    /// <summary>The prizes of the picks, one for each that the server counts, however many it names.</summary>
    private static IEnumerable<string> Prizes(Gs.G016Pick picks) =>
        picks.AllCoins.Concat(Enumerable.Repeat("", picks.TotalPickgameTimes)).Take(picks.TotalPickgameTimes);
}
