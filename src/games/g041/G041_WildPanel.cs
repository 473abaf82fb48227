/*
 * Keeps a count and shows it on a picture that swells with a flash at each step. Changes go
 * through the Count setter, which keeps the number and its label equal. SetResult is a coroutine
 * that climbs in timed steps, while ConsumeResult takes one off at once.
 */
using System.Numerics;
using Sound = Kavora.Games.G041.G041_SoundSystem.Sound;

namespace Kavora.Games.G041;

/// <summary>A panel that shows how many wilds of one colour are collected.</summary>
public sealed class G041_WildPanel : Component
{
    private const float Size = 150;
    private const float CountStep = .4f;

    private readonly G041_GameManager _hub;
    private readonly Node _body;
    private readonly Image _picture;
    private readonly Label txt_wildCount;
    private readonly OneShot _hitFx;
    private int _count;

    /// <param name="node">Its middle.</param>
    public G041_WildPanel(Node node, G041_GameManager hub, int colour)
        : base(node)
    {
        _hub = hub;
        _hitFx = OneShotKit.Flash(node, 0, 0, 2 * Size, .6f);
        _body = new Node(node, "body");
        _picture = _body.Picture(hub.Stage.Theme.Own("panel", colour), -Size / 2, -Size / 2, Size);
        txt_wildCount = _body.Text("", 0, 5, new TextLook(46, Edge: 7), fit: 74);
    }

    public int Count
    {
        get => _count;
        // The floor of 0 means that taking a wild from an empty panel leaves it at 0.
        set => txt_wildCount.Set(_count = Math.Max(0, value));
    }

    public void Paint(int colour) => _picture.Picture = World.Art[_hub.Stage.Theme.Own("panel", colour)];

    /// <summary>Swells and shrinks back in so many seconds.</summary>
    public void Swell(float scale, float seconds)
    {
        _hitFx.Play();
        // An unfinished swell is dropped and the size set back to 1, or the new one would start
        // from, and return to, a half-swollen body.
        World.Tweens.Kill(_body);
        _body.Stretch = Vector2.One;
        World.Tweens.Stretch(_body, new Vector2(scale), seconds / 2).Eased(Ease.InOut).Loops(2, true);
    }

    /// <summary>Counts up one by one.</summary>
    public IEnumerator<Wait> SetResult(int rEndCount)
    {
        // From 3 to 5 this takes two steps of .4 seconds. If the end is not above the count, the
        // loop is skipped and the number is set without swell or sound.
        while (Count < rEndCount)
        {
            Count++;
            Swell(1.25f, CountStep);
            _hub.soundSystem.Play(Sound.G041_G014_SE_RespinAddGames);
            yield return GameWait.Seconds(CountStep);
        }

        Count = rEndCount;
    }

    public void ConsumeResult()
    {
        Count--;
        Swell(1.2f, CountStep);
    }
}
