using System.Numerics;

namespace Kavora.Client;

/// <summary>Dots after the word "Loading" come one by one and go together.</summary>
public class LoadingDotAnimation_Image(Node node) : Component(node)
{
    private const float Beat = 0.5f;

    public List<Image> listDot = [];

    /// <summary>The word, as a sprite or as an image.</summary>
    public Sprite? srTip;
    public Image? imgTip;
    public Node? rtDotGroup;

    /// <summary>Puts the dots behind the word, whose length depends on the language.</summary>
    public bool bIsLoading;
    public float GROUP_POS_EN_X;
    public float GROUP_POS_TW_X = -30;

    private int _count;

    public void DotAnimation()
    {
        if (bIsLoading && rtDotGroup.Exists())
        {
            rtDotGroup.Position = GetPos();
        }

        _count = _count < listDot.Count ? _count + 1 : 0;
        Show(_count);
    }

    /// <summary>Where the dots belong behind the word that is shown now.</summary>
    public Vector2 GetPos() => rtDotGroup!.Position with { X = PlaceAfterWord(rtDotGroup.Position.X) };

    protected override void OnFirstFrame()
    {
        Show(0);
        Repeat(Beat, Beat, DotAnimation);
    }

    private void Show(int count)
    {
        for (int i = 0; i < listDot.Count; i++)
        {
            listDot[i].Enabled = i < count;
        }
    }

    private float PlaceAfterWord(float otherwise)
    {
        string? word = srTip.Exists() ? srTip.Picture.Name : imgTip.Exists() ? imgTip.Picture.Name : null;
        return word?[(word.LastIndexOf('/') + 1)..] switch
        {
            "Buycoin_Transitions_Text_Loading" => GROUP_POS_EN_X,
            "Buycoin_Transitions_Text_Loading_TW" => GROUP_POS_TW_X,
            _ => otherwise,
        };
    }
}
