using Sound = Kavora.Games.G014.G014_SoundSystem.Sound;

namespace Kavora.Games.G014;

/// <summary>The boards that begin and end the features, and what hides a change of scene.</summary>
public sealed class G014_PanelManager
{
    public G014_PanelManager(Node screen, SlotTheme theme, G014_GameManager hub)
    {
        var boards = new FeatureBoards(screen, theme, hub);
        FreeGameStart = Add("free", BoardStyle.FreeGames("wheel-coin"), Sound.G014_LSE_FreeGamesIntro);
        FreeGameExtra = Add("more", BoardStyle.MoreGames("wheel-coin"), Sound.G014_LSE_FreeGamesIntro);
        FreeGameCollect = Add("free-result", BoardStyle.FreeTotal("station-master"), Sound.G014_LSE_FreeGamesResult);
        var express = BoardStyle.Start("stoker", "g014_respin", "g014_respin_start") with { Picture = "gold-train" };
        BullionexStart = Add("respin", express, Sound.G014_LSE_BullionexIntro);
        BullionexCollect = Add("respin-result", BoardStyle.Win("stoker", "g014_respin_win"), Sound.G014_LSE_BullionexResult);
        SuperGameStart = Add(
            "super",
            express with { Figure = "station-master", Title = "g014_super", Dress = BoardDress.Super },
            Sound.G014_LSE_BullionexIntro);
        SuperGameCollect = Add(
            "super-result",
            BoardStyle.Win("station-master", "g014_super_win") with { Dress = BoardDress.Super },
            Sound.G014_LSE_BullionexResult);
        hub.coinTransition = new SceneCover(
            PassageKit.Passage(screen, theme, "sky-free", "wheel-coin", 1.8f),
            hub.soundSystem.Entry(Sound.G014_SE_FreeGamesCutSence),
            1.01f);
        hub.bullionexTransition = new SceneCover(TrainPassage(screen, theme, 2.7f), hub.soundSystem.Entry(Sound.G014_LSE_BullionexCutSence), 2);

        AskingBoard Add(string name, BoardStyle style, Sound sound) => boards.Add(name, style with { Sound = hub.soundSystem.Entry(sound), SoundFades = 0 });
    }

    public AskingBoard FreeGameStart { get; }

    public AskingBoard FreeGameExtra { get; }

    public AskingBoard FreeGameCollect { get; }

    public AskingBoard BullionexStart { get; }

    public AskingBoard BullionexCollect { get; }

    public AskingBoard SuperGameStart { get; }

    public AskingBoard SuperGameCollect { get; }

    /// <summary>The last two buildings pay each prize several times, and say so.</summary>
    public void ShowGameSuperGameStart(int rMapStep)
    {
        int odds = rMapStep switch { 13 => 2, 20 => 3, _ => 1 };
        SuperGameStart.Caption(odds > 1 ? "g014_super_odds" : "g014_respin_start", odds).Show();
    }

    /// <summary>The gold train crosses the whole screen.</summary>
    private static OneShot TrainPassage(Node screen, SlotTheme theme, float seconds)
    {
        var node = new Node(screen, "passage").Fill();
        var land = node.Box("land", 0, 0, 1280, 720).Stands(new Place(0, 0, 1280, 720), new Place(-778, 0, 1280, 720, 1280 / 720f));
        land.Picture(theme.Own("sky-respin"), 0, 0, 1280).Hit = true;
        land.Picture(theme.Own("far"), 0, 0, 1280);
        land.Picture(theme.Own("respin-ground"), 0, 0, 1280);
        land.Figure(theme.Own("gold-train"), 280, 232, 720).Name = "train";
        return new OneShot(node, new Clip(
            "passage",
            seconds,
            false,
            new Track("", Moves.Alpha, (0, 0), (.4f, 1), (seconds - .5f, 1), (seconds, 0)),
            new Track("land/train", Moves.X, (0, -1000), (seconds * .4f, -80, Ease.Out), (seconds * .6f, 40, Ease.Linear), (seconds, 1100, Ease.In))));
    }
}
