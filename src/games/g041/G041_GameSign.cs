namespace Kavora.Games.G041;

/// <summary>Names the free games that are played, and tells what the wheel has given them. It stands in the place of jackpots and meter.</summary>
internal sealed class G041_GameSign
{
    private const float Width = 760;
    private const float Height = 84;
    private const float LanternSize = 104;

    private static readonly string[] Lanterns = ["paper-lantern", "moon-lantern", "leaf-lantern"];

    private static readonly ClipSet Swinging = new("lantern", new Clip("swing", 2, true, new Track("", Moves.Angle, (0, -9), (1, 9), (2, -9))));

    private readonly G041_GameManager _hub;
    private readonly List<Image> _lanterns = [];
    private readonly Label _gift;

    public G041_GameSign(Node on, G041_GameManager hub, string title)
    {
        _hub = hub;
        Node = BarKit.Field(on, 0, 0, Width, Height).Stands(new Place(260, 62, Width, Height), new Place(40, 124, Width, Height, .84f));
        (Node.Name, Node.Alpha) = ("game-sign", 0);
        Node.Text("", Width / 2, 31, new TextLook(44, Face.Gold, 8), fit: 560).Says(title);
        _gift = Node.Text("", Width / 2, 66, new TextLook(26, Edge: 5), fit: 560);
        foreach (float x in (float[])[34, Width - 34])
        {
            EffectKit.Rays(Node, x, Height / 2, 210, .6f);
            var lantern = Node.Picture(hub.Stage.Theme.Own(Lanterns[0]), x - LanternSize / 2, -14, LanternSize);
            _ = new Animator(lantern.Node.TurnAbout(LanternSize / 2, 0), Swinging, "swing");
            _lanterns.Add(lantern);
        }
    }

    public Node Node { get; }

    public void Tell()
    {
        var data = _hub.gameData;
        _gift.Says(data.HasNoLetters ? "g041_sign_no_letters" : data.WildReels.Count > 0 ? "g041_sign_wild_reel" : "g041_sign");
        if (data.extraInfo.FgExtraInfo is not null && _hub.GetScatterId() is > 1 and var colour)
        {
            _lanterns.ForEach(lantern => lantern.Picture = _hub.World.Art[_hub.Stage.Theme.Own(Lanterns[colour - 2])]);
        }
    }
}
