namespace Kavora.Games.G041;

/// <summary>Names the free games that are played, and tells what the wheel has given them. It is written on the sign of their house.</summary>
internal sealed class G041_GameSign
{
    private const float Width = 500;
    private const float Height = 116;
    private const float Writing = 440;

    private readonly G041_GameManager _hub;
    private readonly Label _gift;

    public G041_GameSign(Node on, G041_GameManager hub, string title)
    {
        _hub = hub;
        Node = new Node(on, "game-sign") { Alpha = 0 }.Stands(new Place(390, 50, Width, Height), new Place(140, 108, Width, Height, .88f));
        Node.Text("", Width / 2, 40, new TextLook(40, Face.Gold, 7), fit: Writing).Says(title);
        _gift = Node.Text("", Width / 2, 78, new TextLook(26, Edge: 5), fit: Writing);
    }

    public Node Node { get; }

    public void Tell() =>
        _gift.Says(_hub.gameData.HasNoLetters ? "g041_sign_no_letters" : _hub.gameData.WildReels.Count > 0 ? "g041_sign_wild_reel" : "g041_sign");
}
