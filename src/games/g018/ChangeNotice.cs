using System.Numerics;

namespace Kavora.Games.G018;

/// <summary>Tells over the reels which animals are about to turn into buffalos.</summary>
public sealed class ChangeNotice
{
    private const float Icon = 116;

    private readonly Node _board;
    private readonly Image[] _animals;
    private readonly Node _becomes;

    public ChangeNotice(Node screen)
    {
        var middle = new Node(screen, "change-notice").Stands(new Place(640, 372, 0, 0), new Place(360, 720, 0, 0, .9f));
        _board = new Node(middle, "board") { Active = false };
        EffectKit.WinBeams(_board, 0, 0, 900);
        _board.Bar("kit/panel-nineslice", -385, -130, 770, 260);
        _board.Text("", 0, -72, new TextLook(44, Face.Gold, 8), fit: 600).Says("g018_stampede");
        _animals = [.. G018_GameData.Animals.Select(animal => _board.Picture(animal, 0, -30, Icon))];
        _becomes = new Node(_board, "becomes");
        _becomes.Picture("kit/arrow-right", -Icon - 32, -4, 64);
        _becomes.Picture("g018/buffalo", -Icon * .6f, -42, Icon * 1.2f);
    }

    /// <param name="kinds">The animals, counted from 0.</param>
    public IEnumerator<Wait> Show(int[] kinds)
    {
        float left = -(kinds.Length + 1) * Icon / 2;
        for (int kind = 0; kind < _animals.Length; kind++)
        {
            _animals[kind].Enabled = kinds.Contains(kind);
            _animals[kind].Node.X = left + Array.IndexOf(kinds, kind) * Icon;
        }

        _becomes.X = -left - 8;
        var tweens = _board.World.Tweens;
        _board.Active = true;
        _board.Scale = _board.Shift = Vector2.Zero;
        tweens.Scale(_board, 1, .35f).Eased(Ease.OutBack);
        yield return 2;
        tweens.Scale(_board, .5f, 1);
        tweens.Shift(_board, new Vector2(0, 900), 1).Eased(Ease.InBack);
        yield return 1;
        tweens.Kill(_board);
        _board.Active = false;
    }
}
