/*
 * Holds two boxes in the same place, a question and an answer, of which Ask and Show each switch
 * one on and the other off. The constructor chooses neither, so one of them has to be called
 * before the bar is seen. CountDown writes into the question, while the Hit and Set methods work
 * on the answer and don't bring it into view.
 */
using System.Globalization;

namespace Kavora.Client;

/// <summary>The bar over the cards. It asks and counts the seconds that are left; then it holds the games and the wilds that were won.</summary>
public sealed class ChoiceBar : Component
{
    public const float Width = 640;
    public const float Height = 84;

    private readonly Node _question;
    private readonly Label _left;
    private readonly Node _answer;
    private readonly Label _games;
    private readonly Label _wilds;
    private readonly OneShot _gamesHit;
    private readonly OneShot _wildsHit;

    public ChoiceBar(Node on)
        : base(BarKit.Field(on, 0, 0, Width, Height).Stands(new Place(320, 152, Width, Height), new Place(40, 330, Width, Height)))
    {
        _question = Node.Box("question", 0, 0, Width, Height);
        _question.Text("", Width / 2, 26, new TextLook(32, Face.Gold, 6), fit: Width - 56).Says("match_choose_hint");
        _left = _question.Text("", Width / 2, 60, Looks.Name with { Size = 26 }, fit: Width - 56);
        _answer = Node.Box("answer", 0, 0, Width, Height);
        (_games, _gamesHit) = AddNumber(72, "slot_free_games");
        (_wilds, _wildsHit) = AddNumber(380, "match_wilds");
    }

    public void Ask()
    {
        (_question.Active, _answer.Active) = (true, false);
        // Otherwise the seconds of an earlier choice would stand there until the first CountDown.
        _left.Text = "";
    }

    /// <summary>
    /// The bar has no clock of its own: the caller passes each new number of seconds, and every
    /// call bumps the label.
    /// </summary>
    public void CountDown(int seconds)
    {
        _left.Says("match_choose_left", seconds.ToString(CultureInfo.InvariantCulture));
        _left.Node.Bump(1.15f);
    }

    /// <summary>Shows what was won in place of the question; numbers that are not known yet are left out.</summary>
    public void Show(FreeOption option = default)
    {
        (_question.Active, _answer.Active) = (false, true);
        (_games.Text, _wilds.Text) = (NumberReel.TextOf(option.Games), NumberReel.TextOf(option.Wilds));
    }

    /// <summary>
    /// Plays the flash only; the number changes through SetGames, so the caller decides how the two
    /// are timed.
    /// </summary>
    public void HitGames() => _gamesHit.Play();

    public void HitWilds() => _wildsHit.Play();

    public void SetGames(int games) => Set(_games, games);

    public void SetWilds(int wilds) => Set(_wilds, wilds);

    private static void Set(Label label, int number)
    {
        label.Text = NumberReel.TextOf(number);
        label.Node.Bump(1.9f, .45f);
    }

    /// <summary>
    /// Number and caption are centred on their positions. For x = 72 the number may fill 24 to 120
    /// and the caption 126 to 310; for x = 380 the caption ends at 618, still inside the bar's 640.
    /// </summary>
    private (Label Number, OneShot Hit) AddNumber(float x, string caption)
    {
        _answer.Text("", x + 146, Height / 2, Looks.Name with { Size = 30 }, fit: 184).Says(caption);
        var hit = OneShotKit.Flash(_answer, x, Height / 2, 320);
        return (_answer.Text("", x, Height / 2, new TextLook(64, Face.Gold, 10), fit: 96), hit);
    }
}
