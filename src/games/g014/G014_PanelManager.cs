using System.Globalization;
using Sound = Kavora.Games.G014.G014_SoundSystem.Sound;

namespace Kavora.Games.G014;

/// <summary>The boards that begin and end the features, and what hides a change of scene.</summary>
public sealed class G014_PanelManager : FeatureDialogs
{
    public G014_PanelManager(Node screen, SlotTheme theme, G014_GameManager hub)
        : base(screen, theme, hub)
    {
        var sounds = hub.soundSystem;
        var (intro, result) = (sounds.Entry(Sound.G014_LSE_BullionexIntro), sounds.Entry(Sound.G014_LSE_BullionexResult));
        FreeGameStart = Start("free", "wheel-coin", "slot_free_games", "slot_free_won", sounds.Entry(Sound.G014_LSE_FreeGamesIntro));
        FreeGameExtra = More("wheel-coin", sounds.Entry(Sound.G014_LSE_FreeGamesIntro));
        FreeGameCollect = Result("free", "station-master", "slot_in_free_games", sounds.Entry(Sound.G014_LSE_FreeGamesResult));
        BullionexStart = Start("respin", "stoker", "g014_respin", "g014_respin_start", intro, "gold-train");
        BullionexCollect = Result("respin", "stoker", "g014_respin_win", result);
        SuperGameStart = Start("super", "station-master", "g014_super", "", intro, "gold-train");
        SuperGameCollect = Result("super", "station-master", "g014_super_win", result);
        GrandJpWonPanel = Jackpot("stoker");
        coinTransition = OneShotKit.Passage(screen, theme.Own("sky-free"), theme.Own("wheel-coin"), 1.8f);
        bullionexTransition = TrainPassage(screen, theme, 2.7f);
    }

    public AskingBoard FreeGameStart { get; }

    public AskingBoard FreeGameExtra { get; }

    public AskingBoard FreeGameCollect { get; }

    public AskingBoard BullionexStart { get; }

    public AskingBoard BullionexCollect { get; }

    public AskingBoard SuperGameStart { get; }

    public AskingBoard SuperGameCollect { get; }

    public AskingBoard GrandJpWonPanel { get; }

    public OneShot coinTransition { get; }

    public OneShot bullionexTransition { get; }

    /// <summary>The later buildings pay each prize several times, and say so.</summary>
    public void ShowGameSuperGameStart(int odds)
    {
        SuperGameStart.Board.Caption.Text = odds > 1 ? string.Format(CultureInfo.InvariantCulture, Wording.Of("g014_super_odds"), odds) : Wording.Of("g014_respin_start");
        SuperGameStart.Show();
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
