/*
 * Runs the player's choice of free games, from his request to the numbers on the title bar. Reveal
 * waits for the reply and Resume starts from the record at hand; both lead to ShowChoice, which
 * may roll the card's reels, shows its numbers and lets Strike put them on the bar. In a Mega or
 * Super game AddPower then rolls the extras on the cards and strikes the sums. The numbers come
 * from Table, where row 0 holds the options and row 1 the extras, so a reply must have filled it
 * before they are read.
 */
using Sound = Kavora.Games.G024.G024_SoundSystem.Sound;

namespace Kavora.Games.G024;

/// <summary>The dragon's choice. Its mystery stands in the middle, its numbers roll long, and lightning brings them to the bar.</summary>
public sealed class G024_ChooseGame : OptionChoice
{
    private const float OpenTime = .6f;
    private const float RollsHeard = 7.15f;

    private readonly G024_ChooseGameButton[] _chooseButton;
    private readonly OneShot _titleElectricBlast;
    private readonly OneShot _thunder;

    public G024_ChooseGame(SlotStage stage, G024_SlotMainGame game)
        : base(stage, StyleOf(stage.Theme, game.g024gm.soundSystem))
    {
        Hub = game.g024gm;
        // The cast holds because the Card factory in StyleOf makes this type; another type of card
        // there would throw here.
        _chooseButton = [.. Cards.Cast<G024_ChooseGameButton>()];
        _ = new FittedImage(Host, World.Art[stage.Theme.Own("dragon")]);
        _titleElectricBlast = Arcs.Blast(TitleBar.Node, stage.Theme, 20);
        _thunder = OneShotKit.Lightning(ChooseUI);
    }

    protected override G024_GameManager Hub { get; }

    protected override float ChoosesItselfAfter => HasReturned ? 3 + OpenTime : 3;

    private G024_SoundSystem Sounds => Hub.soundSystem;

    /// <summary>The options, and after them what power mode adds to each.</summary>
    private IList<Gs.G024WheelGameInfo> Table => Hub.gameData.extraInfo.WheelGameInfo;

    protected override void Arrive()
    {
        base.Arrive();
        Sounds.KeepPlaying(G024_SoundSystem.Music.G024_BGM_ChooseGame);
    }

    protected override void Send(int option) => Hub.gameNetwork.SendChooseRequest(option);

    protected override IEnumerator<Wait> Reveal(int option)
    {
        yield return Reply();
        yield return Wait.For(ShowChoice(option, rolls: option == Mystery));
    }

    /// <summary>Only here the server is asked which card it was; what it adds is right either way.</summary>
    protected override IEnumerator<Wait> Resume()
    {
        // An empty table falls back to the mystery card. This method is no iterator, so Decide
        // marks the card at the call, while ShowChoice runs only as its steps are taken.
        int option = Table is [var first, ..] ? first.ChooseIdx : Mystery;
        Decide(option);
        return ShowChoice(option, rolls: false);
    }

    private static ChoiceStyle StyleOf(SlotTheme theme, G024_SoundSystem sounds) => new()
    {
        Printed = [new(25, 12), new(15, 24), default, new(10, 36), new(6, 48)],
        Card = (place, art, printed) => new G024_ChooseGameButton(place, theme, art, printed, sounds.Entry(Sound.G024_SE_AddSpinAndW1Stop)),
        Wild = "gold-wild",
        OpensIn = OpenTime,
        PowerNotice = 2,
        Music = sounds.Entry(G024_SoundSystem.Music.G024_BGM_ChooseGame),
        Power = sounds.Entry(Sound.G024_SE_PowerMode),
    };

    private FreeOption OptionAt(int option) => new(Table[0].Cells[option].MaxRound, Table[0].Cells[option].WildNum);

    private IEnumerator<Wait> ShowChoice(int option, bool rolls)
    {
        if (IsPowerNext)
        {
            yield return Send();
        }

        // Read after the step above, since OptionAt indexes Table[0], and the table may be empty
        // until a reply is in.
        var (card, chosen) = (_chooseButton[option], OptionAt(option));
        yield return rolls ? .3f : .2f;
        if (rolls)
        {
            card.Uncover();
            yield return 1;
            card.NumReelPlay(chosen.Games, chosen.Wilds, isNormal: true);
            // The reel of wilds is told to stop after 9.8 seconds; 7.15 of sound and 4 of rest
            // make 11.15, so Show comes 1.35 seconds after that.
            yield return Wait.For(HearReels(4));
        }

        card.Show(chosen);
        yield return Wait.For(Strike(chosen.Games, chosen.Wilds));
        yield return 1.1f;
        card.ButtonElectric.Active = false;
        if (Data.currentGameType is Gs.EnumGameType.GameMega or Gs.EnumGameType.GameSuper)
        {
            yield return Wait.For(AddPower(option, addsWilds: Data.currentGameType == Gs.EnumGameType.GameSuper));
        }

        yield return 1.6f;
        Sounds.Stop(G024_SoundSystem.Music.G024_BGM_ChooseGame);
    }

    private IEnumerator<Wait> AddPower(int option, bool addsWilds)
    {
        var notice = ShowPowerNotice();
        _thunder.Play();
        yield return 1;
        _chooseButton[Mystery].Show(OptionAt(Mystery));
        yield return notice;
        // Cards and cells are paired by position. Null in place of the wilds leaves that reel
        // alone, so in a Mega game only the games roll.
        foreach (var (card, cell) in _chooseButton.Zip(Table[1].Cells))
        {
            card.NumReelPlay(cell.AddRound, addsWilds ? cell.AddWildNum : null, isNormal: false);
        }

        yield return Wait.For(HearReels(addsWilds ? 4 : 1.3f));
        Light.Send(_chooseButton[option].Node.WorldPosition, TitleBar.Node.WorldPosition, .05f, .5f);
        yield return .55f;
        Sounds.Play(Sound.G024_SE_SpinAndW1Change);
        var (chosen, added) = (OptionAt(option), Table[1].Cells[option]);
        // With 10 games and 36 wilds chosen and 5 and 8 added, a Super game strikes 15 and 44; a
        // Mega game strikes 15 and null, which leaves the wilds on the bar as they were.
        yield return Wait.For(Strike(chosen.Games + added.AddRound, addsWilds ? chosen.Wilds + added.AddWildNum : null));
        yield return 1.5f;
    }

    /// <summary>The reels are heard until those of the games stand.</summary>
    private IEnumerator<Wait> HearReels(float thenWaits)
    {
        Sounds.Play(Sound.G024_SE_AddSpinAndW1);
        yield return RollsHeard;
        Sounds.Stop(Sound.G024_SE_AddSpinAndW1);
        yield return thenWaits;
    }

    private IEnumerator<Wait> Strike(int games, int? wilds)
    {
        _titleElectricBlast.Play();
        yield return .1f;
        Sounds.Play(Sound.G024_SE_Boom);
        TitleBar.SetGames(games);
        if (wilds is { } number)
        {
            TitleBar.SetWilds(number);
        }
    }
}
