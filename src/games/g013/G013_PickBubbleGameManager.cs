/*
 * Leads the player through the pick bonus in phases. Intro asks for the start and waits for the
 * prizes, Play hands the coins still open to the field, and Collect shows the total and brings the
 * base game back. Restore rebuilds the field and the bar for a bonus already under way. Tapped
 * bubbles report through CountClickCoin, whose queue sends the picks, and set bPickGameEnd when
 * the last prize has been shown.
 */
using Music = Kavora.Games.G013.G013_SoundSystem.Music;
using Sound = Kavora.Games.G013.G013_SoundSystem.Sound;

namespace Kavora.Games.G013;

/// <summary>The way through the pick bonus.</summary>
public sealed class G013_PickBubbleGameManager : SlotFeature
{
    private const float GoodLuckTime = .8f;

    /// <summary>The last pick has been shown.</summary>
    public bool bPickGameEnd;

    private readonly AskingBoard _start;
    private readonly AskingBoard _total;
    private readonly G013_PickBubbleGame _pickBubbleGame;
    private readonly PickQueue _picks;

    public G013_PickBubbleGameManager(Node node, FeatureBoards boards, G013_PickBubbleGame field)
        : base(node)
    {
        _pickBubbleGame = field;
        _picks = new PickQueue(node, picks => Hub.gameNetwork.SendSpinRequestForPickBubbleGame(picks), () => Hub.gameNetwork.HasCountedPicks);
        var start = BoardStyle.Start("mermaid-figure", "g013_pick", "g013_pick_start") with { Symbol = "bubble-coin" };
        _start = boards.Add("pick", start, Sound.G013_LSE_PickBubbleFeatureIntro);
        _total = boards.Add("pick-total", BoardStyle.Win("mermaid-figure", "g013_in_picks"), Sound.G013_LSE_PickBubbleFeatureResult);
    }

    protected override G013_GameManager Hub => (G013_GameManager)base.Hub;

    private Gs.G013WrapGame Picks => Hub.gameData.Picks;

    private G013_SoundSystem Sounds => Hub.soundSystem;

    /// <param name="pick">Its number in the bonus, from 1.</param>
    public void CountClickCoin(int pick) => _picks.Add(pick);

    protected override IEnumerator<Wait> Intro()
    {
        // The prizes are fetched while the board stands.
        Sounds.Stop(Music.G013_BGM_Main);
        Link.SendStep();
        yield return Wait.For(_start.Ask(untilGone: false));
        // ShowField reads Picks, so the reply has to be in before the field is shown.
        yield return Reply();
        yield return Hub.pickBubbleGameTrans.Show();
        ShowField();
        _pickBubbleGame.ShowComment("g013_good_luck");
        yield return GoodLuckTime;
    }

    protected override void Restore()
    {
        ShowField();
        if (Picks.CurrRound < Picks.Coins.Count)
        {
            // The bar counts only coins already picked: with 100 won before, coins of 50, 30 and
            // 20 and CurrRound 2, it shows 180. Once all are picked it is left alone here.
            Bar.SetWinImmediately(Data.decTotalWinNum + Picks.Coins.Take(Picks.CurrRound).Sum(G013_PickBubbleGame.WorthOf));
        }
    }

    protected override IEnumerator<Wait> Play()
    {
        bPickGameEnd = false;
        Sounds.KeepPlaying(Music.G013_BGM_PickBubbleFeature);
        _pickBubbleGame.InitailGame([.. Picks.Coins.Skip(Picks.CurrRound)]);
        _pickBubbleGame.StartGame();
        // Both must hold: the last prize has been shown, and the count in the data has reached the
        // last coin. With no coin left no bubble could set the flag, so such a bonus must begin at
        // Collect.
        yield return Wait.Until(() => bPickGameEnd && Picks.CurrRound == Picks.Coins.Count);
        yield return .5f;
    }

    protected override IEnumerator<Wait> Collect()
    {
        Sounds.Stop(Music.G013_BGM_PickBubbleFeature);
        yield return Wait.For(_total.Collect(Data.decCollectGameWin));
        yield return Hub.pickBubbleGameTrans.Show();
        Hub.gameJpManager!.Enabled = true;
        _pickBubbleGame.ShowBackGround(false);
        // Old wins are cleared before the bubbles of the base game return, while the field is
        // already hidden.
        Hub.winSymbolAniSystem.WinSymbolInit();
        Hub.bubbleManager.Restore(Gs.EnumGameType.GameBase);
        yield return 1.5f;
        Sounds.KeepPlaying(Music.G013_BGM_Main);
    }

    private void ShowField()
    {
        Hub.gameJpManager!.Freeze(Picks.Jp);
        _pickBubbleGame.ShowBackGround(true);
    }
}
