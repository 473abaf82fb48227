namespace Kavora.Client;

/// <summary>The feast over the reels.</summary>
public static class WinKit
{
    private const float LetterSize = 112;
    private const float WideRoom = 860;
    private const float UprightRoom = 660;

    /// <summary>A bent banner of big letters, the counter below it and coins that spring up behind.</summary>
    public static WinView BigWin(Node screen, string key, int rows, bool jackpotReel = false)
    {
        float top = new ReelForm(5, rows, false, true).Top;
        float middle = jackpotReel ? 580 : 640;
        var group = new Node(screen, "big-win").Fill();
        var light = group.Box("light", middle, 300, 0, 0).Stands(new Place(middle, 300, 0, 0), new Place(360, top + 120, 0, 0));
        EffectKit.Rays(light, 0, 0, 900, .6f);
        var coins = EffectKit.CoinFountain(light, 0, 60, 40, false);
        var holder = new Node(group, "words").Fill();
        string? spelt = null;
        Node[] letters = [];
        Spell();
        var counter = new Node(group, "counter").Stands(new Place(middle, 378, 0, 0), new Place(360, top + 208, 0, 0, 1.17f));
        var box = new Node(counter, "box");
        return new WinView(group, Spell, new CounterView(box), coins);

        Node[] Spell()
        {
            string text = Wording.Of(key);
            if (text == spelt)
            {
                return letters;
            }

            spelt = text;
            holder.Child("banner")?.Destroy();
            float width = text.Sum(letter => Width(screen, letter));
            var banner = holder.Box("banner", middle, 225, 0, 0).Stands(
                new Place(middle, 225, 0, 0, Math.Min(1, WideRoom / width)),
                new Place(360, top + 50, 0, 0, Math.Min(142 / LetterSize, UprightRoom / width)));
            return letters = Letters(banner, text);
        }
    }

    /// <summary>Big gold letters in an arc round the object's middle, each on an object of its own.</summary>
    public static Node[] Letters(Node banner, string text, uint rim = 0xC2379B)
    {
        float whole = text.Sum(letter => Width(banner, letter));
        float x = -whole / 2;
        var letters = new List<Node>();
        foreach (char letter in text)
        {
            float width = Width(banner, letter);
            float place = (x + width / 2) / (whole / 2);
            if (letter != ' ')
            {
                var node = new Node(banner, letter.ToString()) { Position = new(x + width / 2, -24 * place * place), Angle = -9 * place };
                letters.Add(node);
            }

            x += width;
        }

        _ = new SortGroup(banner);

        // All outlines lie under all faces, so that no letter bites into its neighbour.
        Layer(letters, new TextLook(LetterSize, Face.Plain, 46, Drop: 8), 0);
        Layer(letters, new TextLook(LetterSize, Face.Plain, 34, 0xFFFFFF, 0), 1);
        Layer(letters, new TextLook(LetterSize, Face.Gold, 24, rim, 0), 2);
        return [.. letters];
    }

    private static float Width(Node banner, char letter) => (letter == ' ' ? .3f : banner.World.Fonts.Advance(letter)) * LetterSize + 2;

    private static void Layer(List<Node> letters, TextLook look, int order)
    {
        foreach (var letter in letters)
        {
            _ = new Label(new Node(letter, "layer") { Order = order }, look) { Text = letter.Name };
        }
    }
}
