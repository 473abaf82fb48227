/*
 * Builds the jackpot word, placed for wide and upright screens. The pulse scales the inner box,
 * while the sweep hangs on the outer one and so keeps its size.
 */
using Kavora.Host;

namespace Kavora.Games.G001;

public sealed partial class G001_FlashJpTopSymAni
{
    public static G001_FlashJpTopSymAni Build(Node screen)
    {
        var place = screen.Box("jackpot-word", 0, 0, 0, 0).Stands(new Place(1033, 160, 0, 0), new Place(663, 560, 0, 0, .8f));
        var word = place.Box("word", 0, 0, 0, 0);
        word.Bar("slot-kit/field", -56, -17, 112, 34).CutScale = .5f;
        word.Text("", 0, 0, new TextLook(24, Face.Gold, 6), fit: 96).Says("slot_jackpot");
        return new G001_FlashJpTopSymAni(place)
        {
            esFlashWord = new EasingScale(word),
            spaniFlashWordEft = OneShotKit.Sweep(place, 0, 0, 80),
        };
    }
}
