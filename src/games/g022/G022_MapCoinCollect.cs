using Sound = Kavora.Games.G022.G022_SoundSystem.Sound;

namespace Kavora.Games.G022;

/// <summary>A step to a box of the map, which pays the average bet of the way there.</summary>
public sealed class G022_MapCoinCollect(Node node, G022_SlotMainGame game, FeatureBoards boards) : SlotFeature(node)
{
    private readonly G022_GameManager g022gm = game.g022gm;
    private readonly AskingBoard _board = boards.Add("box", BoardStyle.Win("box-open", "g022_in_box"));

    protected override Exit Exit => Exit.ShowWin;

    protected override IEnumerator<Wait> Intro()
    {
        Game.FadeMusicTo(.2f, .5f);
        Link.SendStep();
        yield return Seconds(1.1f);
        yield return Reply();
        game.wins.WinSymbolInit();
        yield return Wait.For(g022gm.mapManager.ShowMapPoint());
    }

    protected override IEnumerator<Wait> Collect()
    {
        g022gm.soundSystem.Play(Sound.G022_LSE_MapBoxResult);
        yield return Wait.For(_board.Collect(Data.decCollectGameWin));
        g022gm.soundSystem.Stop(Sound.G022_LSE_MapBoxResult);
        Game.PlayMusic();
    }
}
