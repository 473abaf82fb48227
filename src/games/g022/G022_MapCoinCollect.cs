using Sound = Kavora.Games.G022.G022_SoundSystem.Sound;

namespace Kavora.Games.G022;

/// <summary>A step to a box of the map, which pays the average bet of the way there straight to the player's coins.</summary>
public sealed class G022_MapCoinCollect(Node node, G022_SlotMainGame game, FeatureBoards boards) : SlotFeature(node)
{
    private readonly AskingBoard _board = boards.Add(
        "box", BoardStyle.Win("box-open", "g022_in_box"), Sound.G022_LSE_MapBoxResult);

    public override bool IsAtAverage => true;

    protected override G022_GameManager Hub { get; } = game.g022gm;

    protected override IEnumerator<Wait> Intro()
    {
        yield return 1.6f;
        game.wins.WinSymbolInit();
        Game.FadeMusicTo(.2f);
        yield return Send();
        yield return Wait.For(Hub.mapManager.WalkToPoint());
    }

    protected override IEnumerator<Wait> Collect()
    {
        decimal gCollectNum = Hub.MapBet;
        yield return Wait.For(_board.AskWin(gCollectNum, untilGone: false));
        if (Hub.mapManager.bMapShowing)
        {
            Hub.mapManager.GoAway();
        }

        yield return SendCollect();
        Hub.barTopGame.AddUserMoneyAnimation(gCollectNum, .5f);
    }
}
