/*
 * Runs the sign that reveals which symbol turns wild. ShowTransformationWildWait plays the show
 * and leaves the symbol and its beams standing; Rest brings back the question mark and must
 * follow. _isGuest links the two: it records that the sign was hidden before the show, so that
 * Rest hides it again, and it makes StandAside shift the sign when the screen is upright.
 */
using Sound = Kavora.Games.G023.G023_SoundSystem.Sound;

namespace Kavora.Games.G023;

/// <summary>The imp's sign. Lightning strikes it, it flips through symbols and stops on the one that turns wild.</summary>
public sealed class TransformSign
{
    private const int FirstSymbol = 3;
    /// <summary>
    /// The end is exclusive: the flips use symbols 3 to 13, eleven in all.
    /// </summary>
    private const int AfterSymbols = 14;
    private const int Flips = 5;
    private const int Blinks = 3;
    private const float Step = .1f;
    private const float Size = 186;
    private const float Aside = 130;

    private readonly G023_SoundSystem _sounds;
    private readonly Picture[] _symbols;
    private readonly Node _sign;
    private readonly Node _question;
    private readonly Node _objTransformWildLight;
    private readonly Image _spTransformWildSymbol;
    private readonly OneShot _lightning;

    /// <summary>The sign has no place where the player is, and comes only for its show.</summary>
    private bool _isGuest;

    public TransformSign(Node screen, SlotTheme theme, Picture[] symbols, G023_SoundSystem sounds)
    {
        (_symbols, _sounds) = (symbols, sounds);
        _sign = screen.Box("sign", 0, 0, 1, 1).Stands(new Place(1098, 392, Size, Size), new Place(404, 350, Size, Size, .96f));
        _objTransformWildLight = EffectKit.WinBeams(_sign, Size / 2, Size / 2, 420).Node;
        _sign.Picture(theme.Own("sign"), 0, 0, Size);
        _question = _sign.Text("?", Size / 2, Size / 2, new TextLook(84, Face.Gold, 10)).Node;
        // The box is centred on the sign: 35 + 116 + 35 makes 186, which is Size.
        _spTransformWildSymbol = new FittedImage(_sign.Box("symbol", 35, 35, 116, 116), symbols[FirstSymbol]);
        _lightning = OneShotKit.Lightning(screen);
        Rest();
        _sign.OnForm(_ => StandAside());
    }

    /// <summary>
    /// The waits add up to 2.8: .5 and .4 before the flips, six symbols at .2 each, .1, then six
    /// blink steps of .1. finishBeforeId must be an index into the symbol pictures.
    /// </summary>
    public IEnumerator<Wait> ShowTransformationWildWait(int finishBeforeId)
    {
        yield return .5f;
        _lightning.Play();
        _sounds.Play(Sound.G023_SE_Lightning);
        // This is read before the sign is made visible, or a guest could no longer be told apart.
        _isGuest = !_sign.Visible;
        StandAside();
        _sign.Visible = true;
        _sign.Bump(1.4f, .4f);
        yield return .4f;
        _objTransformWildLight.Active = _spTransformWildSymbol.Enabled = true;
        _question.Active = false;
        foreach (int symbol in TransformWildRandomList().Append(finishBeforeId))
        {
            _spTransformWildSymbol.Picture = _symbols[symbol];
            _spTransformWildSymbol.Node.PopIn(Step);
            yield return Step;
            _sounds.Play(Sound.G023_SE_ChangeSymbol);
            yield return Step;
        }

        yield return Step;
        _sounds.Play(Sound.G023_SE_RandomStop);
        for (int change = 0; change < 2 * Blinks; change++)
        {
            yield return Step;
            // Even steps hide the symbol and odd ones show it, so the last step, 5, leaves it in
            // view.
            _spTransformWildSymbol.Enabled = change % 2 == 1;
        }
    }

    public void Rest()
    {
        _objTransformWildLight.Active = _spTransformWildSymbol.Enabled = false;
        _question.Active = true;
        // Only a guest is hidden here, so the flag is cleared afterwards, and StandAside comes
        // last to take the shift back to 0.
        _sign.Visible &= !_isGuest;
        _isGuest = false;
        StandAside();
    }

    /// <summary>Upright, the imp of the free games sits where the sign stands in the base game.</summary>
    private void StandAside() => _sign.Shift = new(_isGuest && _sign.World.Screen.Upright ? Aside : 0, 0);

    /// <summary>No symbol follows itself.</summary>
    private IEnumerable<int> TransformWildRandomList()
    {
        const int Count = AfterSymbols - FirstSymbol;
        int place = 0;
        for (int flip = 0; flip < Flips; flip++)
        {
            // A step of at least 1 and less than Count cannot come round to the same place. From
            // place 8 a step of 5 gives 13 % 11 = 2, which is symbol 5.
            place = (place + _sign.World.Random.Range(1, Count)) % Count;
            yield return FirstSymbol + place;
        }
    }
}
