using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// Plays in place of a symbol: any picture in its movable parts, with the motions that belong to it and the value on its plate.
/// </summary>
public sealed class SymbolFigure : Component
{
    private readonly Node? _plain;
    private Picture? _picture;
    private Label? _value;
    private Node? _word;
    private bool _hidesAtEnd;
    private bool _idlesAtEnd;

    /// <param name="node">Stands in the middle of the cell.</param>
    /// <param name="plain">What it stands for; not seen while this is.</param>
    public SymbolFigure(Node node, Node? plain = null)
        : base(node)
    {
        _plain = plain;
        Animator = new Animator(node, new ClipSet(node.Name));
        Animator.Ended += _ => End();
        Node.Active = false;
    }

    public Animator Animator { get; }

    public bool IsIdle => Node.Active && _idlesAtEnd && Animator.State is SymbolMotions.Idle or SymbolMotions.Hint;

    /// <summary>Puts a picture on, as large as the reels show it.</summary>
    public void Take(Picture symbol, ClipSet motions, string value = "")
    {
        if (!ReferenceEquals(_picture, symbol))
        {
            _picture = symbol;
            Animator.ToRest();
            Build(symbol);
        }

        Animator.Clips = motions;
        if (_value.Exists())
        {
            _value.Text = value;
        }

        if (_word.Exists())
        {
            _word.Active = value.Length == 0;
        }
    }

    /// <summary>Puts on what a face shows.</summary>
    public void Take(FaceView face)
    {
        Take(face.Symbol.Picture, face.Symbols.MotionsOf(face.Symbol.Picture), face.Written);
        WriteIn(face.Value.Look.Face);
    }

    /// <summary>Writes on the figure as the reel does: in its lettering, and larger than the plate where that is.</summary>
    public void WriteLike(Label written)
    {
        WriteIn(written.Look.Face);
        if (_value.Exists() && _value.Text.Length > 0 && written.Look.Size - _value.Look.Size is > 1 and var more)
        {
            _value.Look = _value.Look with { Size = written.Look.Size };
            _value.Node.SizeDelta = written.Node.SizeDelta;
            _value.Node.Shift += new Vector2(0, more * .6f);
        }
    }

    /// <summary>Shows the figure and plays a motion from its start.</summary>
    public void Play(string motion)
    {
        _hidesAtEnd = _idlesAtEnd = false;
        Node.Active = true;
        Animator.Play(motion, 0);
        if (motion == SymbolMotions.Land)
        {
            Node.Up<Audience>()?.Feel();
        }
    }

    /// <summary>Plays a motion from its start, and hides the figure when it is over.</summary>
    public void PlayOnce(string motion)
    {
        Play(motion);
        _hidesAtEnd = true;
    }

    /// <summary>Plays a motion from its start, and idles from then on.</summary>
    public void PlayAndIdle(string motion)
    {
        Play(motion);
        _idlesAtEnd = true;
    }

    /// <summary>Shows the figure at rest.</summary>
    public void Stand()
    {
        _hidesAtEnd = _idlesAtEnd = false;
        Animator.ToRest();
        Node.Active = true;
    }

    /// <summary>Shows the figure idling, out of step with its neighbours.</summary>
    public void Idle()
    {
        PlayAndIdle(SymbolMotions.Idle);
        Animator.Play(SymbolMotions.Idle, Math.Abs(Node.WorldPosition.X * .17f + Node.WorldPosition.Y * .29f) % 1);
    }

    /// <summary>Goes on idling, calm or restless.</summary>
    public void KeepIdling(bool isTense)
    {
        string motion = isTense ? SymbolMotions.Hint : SymbolMotions.Idle;
        if (!Animator.IsState(motion))
        {
            Animator.Play(motion, 0);
        }
    }

    public void Hide() => Node.Active = false;

    /// <summary>Lets the symbol that the figure stands for be seen instead, for example under a shade.</summary>
    public void StepBack(bool isBack)
    {
        if (Node.Active && Node.Visible == isBack)
        {
            Node.Visible = !isBack;
            ShowPlain(isBack);
        }
    }

    protected override void OnEnabled()
    {
        Node.Visible = true;
        ShowPlain(false);
    }

    protected override void OnDisabled() => ShowPlain(true);

    private void End()
    {
        if (_idlesAtEnd && Animator.Clips.Has(SymbolMotions.Idle))
        {
            KeepIdling(false);
        }
        else if (_hidesAtEnd || _idlesAtEnd)
        {
            Hide();
        }
    }

    private void WriteIn(Face face)
    {
        if (_value.Exists() && _value.Look.Face != face)
        {
            _value.Look = _value.Look with { Face = face };
        }
    }

    private void ShowPlain(bool isSeen)
    {
        if (_plain.Exists())
        {
            _plain.Visible = isSeen;
        }
    }

    private void Build(Picture symbol)
    {
        foreach (var old in Node.Children.ToArray())
        {
            old.DestroyNow();
        }

        var body = Node.Figure(symbol.Name, 0, 0, symbol.Width);
        body.AnchorMin = body.AnchorMax = new Vector2(.5f);
        body.Position = Vector2.Zero;
        _value = null;
        _word = null;
        var whole = World.Art[symbol.Name];
        if (whole.Plate.W > 0)
        {
            float scale = symbol.Width / whole.Width;
            var plate = whole.Plate;
            var last = whole.Parts.Count > 0 ? body.Child(whole.Parts[^1].Name)! : body;
            _word = last.Child("word");
            var box = body.Box("value", plate.X * scale, (plate.Y - plate.H / 4) * scale, plate.W * scale, plate.H * 1.5f * scale);
            _value = new Label(box, new TextLook(plate.H * .83f * scale)) { FitWidth = -1 };
            box.MoveTo(last, true);
        }
    }
}
