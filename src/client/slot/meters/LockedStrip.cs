namespace Kavora.Client;

/// <summary>A strip over reels of three rows on which something is collected. A shutter closes it while the bet is too low.</summary>
public sealed class LockedStrip : Component
{
    public const float Width = 704;
    public const float Height = 40;

    private const float NoticeStays = 5;

    private readonly Node _shutter;
    private readonly Node _notice;
    private StepTask? _closing;

    /// <param name="notice">Key of what a press explains while it is open.</param>
    /// <param name="raiseBet">What a press does while it is locked.</param>
    public LockedStrip(Node on, string name, string notice, Action raiseBet)
        : base(BarKit.Field(on, 0, 0, Width, Height).Stands(new Place(288, 113, Width, Height), new Place(8, 513, Width, Height)))
    {
        Node.Name = name;
        Node.Get<Image>()!.Hit = true;
        Content = new Node(Node, "content").Fill();
        _shutter = LowBetSign.Cover(Node, Width, Height);
        _notice = TipKit.Bubble(Node, Wording.Of(notice), Width / 2, Height, 560, 100, below: true).Node.Parent!;
        _notice.Active = false;
        _notice.Find<Image>()!.Hit = true;
        Button = new Button(Node);
        Button.AddClick(() => (IsLocked ? raiseBet : _notice.Active ? CloseNotice : OpenNotice)());
    }

    /// <summary>Lies under the shutter.</summary>
    public Node Content { get; }

    public Button Button { get; }

    public bool IsLocked { get; private set; }

    /// <summary>Tells whether that is a change.</summary>
    public bool Lock(bool isLocked)
    {
        if (isLocked == IsLocked)
        {
            return false;
        }

        IsLocked = isLocked;
        LowBetSign.Turn(_shutter, isLocked);
        return true;
    }

    public void CloseNotice()
    {
        _closing?.Stop();
        _notice.Active = false;
    }

    private void OpenNotice()
    {
        _notice.Active = true;
        _closing = Delay(NoticeStays, () => _notice.Active = false);
    }
}
