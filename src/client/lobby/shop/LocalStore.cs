/*
 * Plays the store without a payment service: a question to the player stands for the payment.
 * Initialize has to come first, as it brings the listener and the prices. A purchase that is
 * agreed to is written to disk, then reported, and stays there until ConfirmPendingPurchase takes
 * it out. The file alone decides what is open; the history lives only as long as this object.
 */
using System.Globalization;

namespace Kavora.Client;

/// <summary>A store on this machine: it asks, takes no money, and keeps open purchases on disk.</summary>
internal sealed class LocalStore(World world) : IStore, IStoreExtensions
{
    private const string OpenKey = "open";

    private readonly KeyStore _disk = new(Path.Combine(world.Device.DataFolder, "store.json"), world.Log, mustLast: true);
    private readonly List<StorePurchase> _history = [];
    private IReadOnlyDictionary<string, uint> _cents = new Dictionary<string, uint>();
    private IStoreListener? _listener;
    private bool _isAsking;

    public IReadOnlyList<StorePurchase> TransactionHistory => _history;

    /// <summary>
    /// Read from disk at each access, so a change to the returned list counts only once TryKeep has
    /// written it.
    /// </summary>
    private List<StorePurchase> Open => _disk.Has(OpenKey) ? PlainJson.Read<List<StorePurchase>>(_disk.GetString(OpenKey)) : [];

    public void Initialize(IStoreListener listener, IReadOnlyDictionary<string, uint> centsOfProducts)
    {
        _listener = listener;
        // The caller's own dictionary, not a copy: prices that Purchases learns later are found
        // here too.
        _cents = centsOfProducts;
        world.Outside.After(1, () =>
        {
            listener.OnInitialized(this, this);
            // The loop runs over a list of its own, so a purchase may be confirmed meanwhile.
            Open.ForEach(purchase => listener.ProcessPurchase(purchase));
        });
    }

    /// <summary>
    /// 499 cents become "$4.99" and 5 become "$0.05".
    /// </summary>
    public string PriceOf(string product) => _cents.TryGetValue(product, out uint cents) ? (cents / 100m).ToString("$0.00", CultureInfo.InvariantCulture) : "";

    public void InitiatePurchase(string product, string payload)
    {
        // Only one question is open at a time; a second purchase fails at once and leaves the
        // first alone.
        if (!_cents.ContainsKey(product) || _isAsking)
        {
            _listener!.OnPurchaseFailed(product, _isAsking ? PurchaseFailureReason.ExistingPurchasePending : PurchaseFailureReason.ProductUnavailable);
            return;
        }

        _isAsking = true;
        StoreQuestion.Ask(PriceOf(product), isPaid =>
        {
            // Reset before the outcome is told, so that the listener can start another purchase
            // from there.
            _isAsking = false;
            if (isPaid)
            {
                Pay(product, payload);
            }
            else
            {
                _listener!.OnPurchaseFailed(product, PurchaseFailureReason.UserCancelled);
            }
        });
    }

    /// <summary>Closes a purchase. One that stays open is reported again, and the server grants it once.</summary>
    public void ConfirmPendingPurchase(StorePurchase purchase) => TryKeep(Open.FindAll(open => open.TransactionId != purchase.TransactionId));

    /// <summary>On disk first: whatever happens next, the purchase is reported again. What cannot be written there is not sold.</summary>
    private void Pay(string product, string payload)
    {
        var purchase = new StorePurchase { TransactionId = Guid.NewGuid().ToString("N"), Product = product, Payload = payload };
        if (!TryKeep([.. Open, purchase]))
        {
            _listener!.OnPurchaseFailed(product, PurchaseFailureReason.Unknown);
            return;
        }

        _history.Add(purchase);
        _listener!.ProcessPurchase(purchase);
    }

    /// <summary>
    /// Replaces the whole list. Failures of disk or access rights give false, other errors pass
    /// through.
    /// </summary>
    private bool TryKeep(List<StorePurchase> open)
    {
        try
        {
            _disk.Set(OpenKey, PlainJson.Write(open));
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            world.Log.Warning($"the store's open purchases cannot be written: {error.Message}");
            return false;
        }
    }
}
