namespace Kavora.Client;

/// <summary>For scripts: the pieces of a lock, and the amount on its bar.</summary>
public partial class JackpotLockBase
{
    private readonly List<Image> _imgMaskList = [];

    public Node rtLockHint => esLockHint.Node;

    public Node rtUnlockHint => esUnlockHint.Node;

    /// <summary>The dark pictures over the bar.</summary>
    public List<Image> imgMaskList
    {
        get
        {
            if (_imgMaskList.Count == 0)
            {
                _imgMaskList.AddRange(ecaMaskList.Select(mask => mask.Node.Get<Image>()).OfType<Image>());
            }

            return _imgMaskList;
        }
    }

    /// <summary>Shows the amount itself, without the bet.</summary>
    public void SetJackpotValueImmediately(decimal value) => naGameJp.SetNumberImmediately(value, false);

    public void EnableNumberAnimation(bool bEnable) => naGameJp.Enabled = bEnable;
}
