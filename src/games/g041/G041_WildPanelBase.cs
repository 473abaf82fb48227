using System.Numerics;
using Sound = Kavora.Games.G041.G041_SoundSystem.Sound;

namespace Kavora.Games.G041;

/// <summary>A panel that shows how many wilds of one colour are collected. Its manager moves its node; it moves its own body.</summary>
public abstract class G041_WildPanelBase
{
    protected const float Size = 150;

    private readonly Label _txtWildCount;
    private readonly OneShot _hitFlash;

    protected G041_WildPanelBase(Node node, G041_GameManager hub, int colour)
    {
        (Node, Hub) = (node, hub);
        _hitFlash = OneShotKit.Flash(node, 0, 0, 1.6f * Size, .3f);
        Body = new Node(node, "body");
        Body.Picture(hub.PictureOf("panel", colour), -Size / 2, -Size / 2, Size);
        _txtWildCount = Body.Text("", 0, 5, new TextLook(46, Edge: 7), fit: 74);
    }

    public Node Node { get; }

    /// <summary>No count is under way.</summary>
    public bool isTextExpandFinish { get; private set; } = true;

    public int Count { get; private set; }

    protected G041_GameManager Hub { get; }

    protected Node Body { get; }

    /// <summary>How far the number swells when a wild arrives.</summary>
    protected abstract float TXT_EXPAND_VALUE { get; }

    public virtual void Init()
    {
        SetCanvasPanel(false);
        Body.Calm();
        Node.Fade = 1;
        isTextExpandFinish = true;
    }

    /// <summary>Raises the panel over the masks, or puts it among what they darken.</summary>
    public void SetCanvasPanel(bool rIsSpecial) => Hub.wildPanelManager.Raise(this, rIsSpecial);

    public void SetResultImmediately(int rCount) => _txtWildCount.Set(Count = rCount);

    /// <summary>Counts one by one, each with a flash.</summary>
    public IEnumerator<Wait> SetResult(int rBeginCount, int rEndCount)
    {
        const float Beat = .0666f;
        const float Stands = .2f;
        isTextExpandFinish = false;
        var tweens = Node.World.Tweens;
        for (int count = rBeginCount; count < rEndCount; count++)
        {
            _hitFlash.Play();
            Hub.soundSystem.Play(Sound.G041_G014_SE_RespinAddGames);
            yield return Beat;
            SetResultImmediately(count + 1);
            tweens.Stretch(_txtWildCount.Node, new Vector2(TXT_EXPAND_VALUE), Beat).Eased(Ease.Linear);
            yield return Beat + Stands;
            tweens.Stretch(_txtWildCount.Node, Vector2.One, Beat).Eased(Ease.Linear);
            yield return Beat;
        }

        isTextExpandFinish = true;
    }

    /// <summary>A wild leaves.</summary>
    public virtual void ConsumeResult() => SetResultImmediately(Math.Max(0, Count - 1));
}
