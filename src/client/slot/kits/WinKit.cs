using System.Numerics;

namespace Kavora.Client;

/// <summary>The feast over the reels.</summary>
public static class WinKit
{
    private const float LetterSize = 112;
    private const float WideRoom = 860;
    private const float UprightRoom = 632;
    private const float StarSize = 88;

    /// <summary>
    /// A bent banner of big letters under the stars of its grade, the counter below it, gold light and coins that spring up behind, and large
    /// ones that fall at both sides.
    /// </summary>
    public static WinView BigWin(Node screen, WinGrade grade, int rows, bool jackpotReel = false)
    {
        float top = new ReelForm(5, rows, false, true).Top;
        float middle = jackpotReel ? 580 : 640;
        var group = new Node(screen, "big-win").Fill();
        var light = group.Box("light", middle, 300, 0, 0).Stands(new Place(middle, 300, 0, 0), new Place(360, top + 120, 0, 0));
        float width = 820 + 60 * grade.Stars;
        EffectKit.WinLight(light, 0, 0, width, .58f * width);
        EffectKit.WinBeams(light, 0, 0, 1060 + 90 * grade.Stars, .6f);
        if (grade.Stars > 1)
        {
            EffectKit.WinBeams(light, 0, 0, 700 + 70 * grade.Stars, .7f, back: true);
        }

        // Coins hang in the same place without its swelling.
        var source = group.Box("source", 0, 0, 0, 0).Stands(new Place(middle, 330, 0, 0), new Place(360, top + 150, 0, 0));
        var jet = EffectKit.CoinJet(source, 0, 0, 8 + 10 * grade.Stars);
        var rain = new Node(group, "rain").Fill();
        var flash = new Node(group, "flash").Stands(new Place(middle, 378, 0, 0), new Place(360, top + 208, 0, 0));

        // What shrinks in the end goes down to the bar's total, which counts next.
        var words = group.Box("words", 0, 0, 0, 0).Stands(new Place(649, 668, 0, 0), new Place(360, 1030, 0, 0));
        var banner = words.Box("banner", 0, 0, 0, 0).Stands(new Place(middle - 649, 225 - 668, 0, 0), new Place(0, top + 50 - 1030, 0, 0));
        string? spelt = null;
        Node[] letters = [];
        var stars = Stars(banner, grade.Stars);
        var counter = words.Box("counter", 0, 0, 0, 0).Stands(new Place(middle - 649, 378 - 668, 0, 0), new Place(0, top + 208 - 1030, 0, 0, 1.17f));
        var view = new CounterView(new Node(counter, "box"));
        return new WinView
        {
            Node = group,
            Light = light,
            Words = words,
            Letters = Spell,
            Stars = stars,
            Counter = view,
            Flash = flash,
            Ring = EffectKit.WinRing(flash, 0, 0, 260),
            Coins = [jet, Rain(60, 12), Rain(1220, 708)],
        };

        Particles Rain(float wide, float upright) => EffectKit.CoinRain(
            rain.Box("side", 0, 0, 0, 0).Stands(new Place(wide, -80, 0, 0), new Place(upright, -80, 0, 0, .75f)), 140, 2 * grade.Stars - .5f, new Vector2(56, 120), false);

        Node[] Spell()
        {
            string text = Wording.Of(grade.Title);
            if (text == spelt)
            {
                return letters;
            }

            spelt = text;
            banner.Child("letters")?.Destroy();
            float width = text.Sum(letter => Width(screen, letter));
            var line = banner.Box("letters", 0, 0, 0, 0).Stands(
                new Place(0, 0, 0, 0, Math.Min(1, WideRoom / width)),
                new Place(0, 0, 0, 0, Math.Min(142 / LetterSize, UprightRoom / width)));
            return letters = Letters(line, text, grade.Rim);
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

    /// <summary>In an arc over the banner, the middle ones larger.</summary>
    private static Node[] Stars(Node banner, int count)
    {
        var stars = new Node[count];
        for (int i = 0; i < count; i++)
        {
            float place = i - (count - 1) / 2f;
            float size = StarSize * (1 - .07f * Math.Abs(place));
            stars[i] = banner.Picture("kit/star", place * StarSize * .98f - size / 2, -88 + 5 * place * place - size / 2, size).Node;
            stars[i].Angle = -8 * place;
        }

        return stars;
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
