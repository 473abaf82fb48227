using System.Globalization;

namespace Kavora.Client;

/// <summary>The player's number, which support asks for.</summary>
public partial class MenuSnShow(Node node) : Component(node)
{
    [Scene] public Label text_sn = null!;

    protected override void OnFirstFrame() => text_sn.Text = PlayerData.Instance.SerialNumber.ToString(CultureInfo.InvariantCulture);
}
