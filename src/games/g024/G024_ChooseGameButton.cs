/*
 * Draws one card of the choice and rolls its two number reels. Decide marks a chosen card with red
 * lamps and lightning and sets _isSelect; Init clears all three. NumReelPlay starts a PlayReel for
 * each number and returns at once, so the caller must time its own wait. PlayReel rolls passing
 * numbers, stops on the real one and, on a chosen card, lets the reel burst.
 */
namespace Kavora.Games.G024;

/// <summary>A card of the dragon's choice: with lamps that turn red and lightning round it when it is chosen.</summary>
public sealed class G024_ChooseGameButton : OptionCard
{
    private const float RoundsRoll = 6.75f;
    private const float WildsRoll = 9.8f;
    private const float LampSize = 36;

    private static readonly ReelBrake Brake = new([], .2f, .12f, .08f);
    private static readonly int[] Rounds = [6, 10, 15, 25];

    private readonly Node _redLight;
    private readonly AudioSourceCtrl _stops;

    private bool _isSelect;

    public G024_ChooseGameButton(Node node, SlotTheme theme, CardArt art, FreeOption printed, AudioSourceCtrl stops)
        : base(node, art, theme.Own("gold-wild"), printed, Brake)
    {
        _stops = stops;
        AddLamps(theme.Own("card-lamp-green"));
        // Made after the green pair and at the same places, so the red lamps cover them while they
        // are on.
        _redLight = AddLamps(theme.Own("card-lamp-red"));
        ButtonElectric = Arcs.Around(node, theme);
    }

    public Node ButtonElectric { get; }

    public override void Init()
    {
        base.Init();
        _redLight.Active = ButtonElectric.Active = _isSelect = false;
    }

    public override void Decide(bool isChosen)
    {
        base.Decide(isChosen);
        _redLight.Active = ButtonElectric.Active = _isSelect = isChosen;
    }

    /// <summary>The reels roll and stop on these numbers; without wilds only that of the games does.</summary>
    public void NumReelPlay(int round, int? wild, bool isNormal)
    {
        Run(PlayReel(Games, isNormal ? NormalRound : PowerRound, RoundsRoll, round, isNormal));
        if (wild is { } wilds)
        {
            // Both reels start together, but this one is told to stop at 9.8 seconds against 6.75,
            // so the games are settled first.
            Run(PlayReel(Wilds, isNormal ? NormalWild : PowerWild, WildsRoll, wilds, isNormal));
        }
    }

    private IEnumerator<Wait> PlayReel(NumberReel reel, Func<int, int> passing, float seconds, int number, bool isNormal)
    {
        reel.Roll(passing, isAdded: !isNormal);
        yield return seconds;
        reel.StopOn(number);
        yield return Wait.While(() => reel.IsRolling);
        _stops.Play();
        // Read only once the reel stands, so Decide must have run by then; in a power round, where
        // all cards roll, the chosen one alone bursts.
        if (_isSelect)
        {
            reel.Burst();
        }
    }

    // Passing numbers are drawn; one that would follow itself is replaced.
    private int NormalRound(int last) => Other(World.Random.Pick(Rounds), last, last switch { 6 => 10, 10 => 6, 15 => 25, _ => 15 });

    private int NormalWild(int last) => Other(12 * World.Random.Range(1, 5), last, last switch { 12 => 24, 24 => 12, 36 => 48, _ => 36 });

    /// <summary>
    /// A 20 drawn after 20 becomes 25. After 40 it is 5, as last + 5 would give 45.
    /// </summary>
    private int PowerRound(int last) => Other(5 * World.Random.Range(1, 9), last, last switch { 5 => 40, 40 => 5, _ => last + 5 });

    private int PowerWild(int last) => Other(4 * World.Random.Range(2, 8), last, last switch { 8 => 28, 28 => 8, _ => last + 4 });

    private static int Other(int drawn, int last, int instead) => drawn == last ? instead : drawn;

    private Node AddLamps(string picture)
    {
        var lamps = Front.Box("lamps", 0, -12, Width, LampSize);
        lamps.Picture(picture, 4, 0, LampSize);
        lamps.Picture(picture, Width - 4 - LampSize, 0, LampSize);
        return lamps;
    }
}
