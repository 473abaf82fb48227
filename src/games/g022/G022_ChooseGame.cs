/*
 * Offers the choice between free games and the respin, and waits for the player. Intro first shows
 * the winning balls being added up, then Play opens the panel and holds until Select has raised
 * Hub.IsSelected. Select sends the choice to the server, and Play ends with the wait for the
 * reply. The panel is not closed here: the chosen feature calls CloseChooseGamePanel when it takes
 * the screen.
 */
using System.Globalization;
using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G022.G022_SoundSystem.Sound;

namespace Kavora.Games.G022;

/// <summary>The blue balls add up their worth, and the player chooses what to play with it.</summary>
public sealed class G022_ChooseGame : SlotFeature
{
    private readonly Node _panel;
    private readonly ChoiceOfTwo _choice;
    private readonly NoticeBoard[] _boards;
    private readonly Button[] _buttons;
    private readonly Label _worth;

    public G022_ChooseGame(SlotStage stage, G022_SlotMainGame game)
        : base(new Node(stage.Screen, "choice").Fill())
    {
        Hub = game.g022gm;
        stage.OverReels.Add(_panel = new Node(Node, "panel") { Active = false }.Fill());
        _choice = new ChoiceOfTwo(_panel, stage.Theme, "match_choose", "penguin-figure");
        // The index is the choice that goes to the server: 0 for free games, 1 for the respin.
        // Boards and buttons have to keep this same order, and the boards must exist before
        // AddOffer puts anything on them.
        _boards = [_choice.Add(true, "free", "ball-violet", "slot_free_games"), _choice.Add(false, "respin", "ball-gold", "g022_respin")];
        _buttons = [AddOffer(0, "g022_choose_free", "free.games"), AddOffer(1, "g022_choose_respin", "respin.spins")];
        _worth = BarKit.Field(_panel, 0, 0, 680, 64).Stands(new Place(300, 640, 680, 64), new Place(20, 1206, 680, 64)).TextInside("", Looks.Amount, 24);
    }

    protected override G022_GameManager Hub { get; }

    protected override MatchMainGame Game => (MatchMainGame)base.Game;

    protected override Exit Exit => Exit.CheckState;

    public void CloseChooseGamePanel() => _panel.Active = false;

    protected override IEnumerator<Wait> Intro()
    {
        yield return 1.6f;
        Game.FadeMusicTo(0);
        Game.wins.WinSymbolInit();
        Hub.winSymbolAniSystem.ShowChooseAppearAni();
        Play(SlotCommonAudioSource.SE_Slot_Alarm);
        yield return 2.1f;
        Game.MascotsPlay(Mascot.Conjure);
        Hub.soundSystem.Play(Sound.G022_LSE_FeatureSelectionTrigger);
        yield return 2;
        Hub.panelManager.ShowSmallJackpots(false);
        Hub.panelManager.EachC2Wins.Show(0);
        Hub.panelManager.EachC2Wins.Node.PopIn();
        yield return .5f;
        Hub.winSymbolAniSystem.ShowChooseCollectAni();
        // The flag is raised outside this class, when the balls have been added up. Until then the
        // intro stays here.
        yield return Wait.Until(() => Hub.bIsNumCollected);
        Hub.panelManager.EachC2Wins.Leave(.5f);
        yield return .5f;
        Hub.panelManager.ShowSmallJackpots(true);
    }

    /// <summary>The panel stays until the chosen feature has come.</summary>
    protected override IEnumerator<Wait> Play()
    {
        // Cleared before the panel opens, since a value left from an earlier choice would end the
        // wait below at once.
        Hub.IsSelected = false;
        _worth.Says("g022_choose_worth", Hub.gameData.BlueBalls.ToString("N0", CultureInfo.InvariantCulture));
        _panel.Active = true;
        _choice.Offer();
        if (!Hub.bIsRecover)
        {
            Hub.soundSystem.Play(Sound.G022_LSE_FeatureSelectionIntro);
        }

        // Select fades the chosen button to 0, so both are made visible again. They stay locked
        // for .45 seconds while the offer appears.
        Array.ForEach(_buttons, static button => (button.Node.Alpha, button.Interactable) = (1, false));
        yield return .45f;
        Array.ForEach(_buttons, button => button.Interactable = true);
        yield return Wait.Until(() => Hub.IsSelected);
        // After a recovery the pause is shorter, just as the intro sound is left out above.
        yield return Hub.bIsRecover ? 1 : 2;
        yield return Reply();
    }

    private Button AddOffer(int choice, string text, string count)
    {
        var card = _boards[choice].Node;
        // Takes the first number listed under this key, so the card names the same count as the
        // rules.
        string games = RuleFacts.Text(World.Art.Facts("g022").Numbers(count)[0]);
        card.Paragraph("", 48, 62, card.Size.X - 96, 144, Looks.Row with { Size = 27 }, Align.Middle).Says(text, games).AlignY = AlignY.Middle;
        var button = ButtonKit.Long(card, Tone.Green, "", card.Size.X / 2 - 135, 222, 270, 90, () => Select(choice), carriesOn: true).Says("slot_start");
        button.Node.Name = choice == 0 ? "choose-free" : "choose-respin";
        return button;
    }

    private void Select(int choice)
    {
        Hub.IsSelected = true;
        // Both buttons are locked before the request goes out, so one offer sends one choice.
        Array.ForEach(_buttons, button => button.Interactable = false);
        Hub.gameNetwork.SendChooseRequest(choice);
        Hub.soundSystem.Play(Sound.G022_SE_FeatureSelect);
        World.Tweens.Fade(_buttons[choice].Node, 0, .2f);
        _choice.Take(_boards[choice]);
    }
}
