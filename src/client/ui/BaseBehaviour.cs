/*
 * Lends a component the asset loading of a BaseScript, held in an inner wrapper that lives from
 * OnCreated to OnDestroyed. Loads go out through the wrapper, and its callbacks come back to the
 * component's own hooks, but only while the component exists.
 */
namespace Kavora.Client;

/// <summary>A component that loads assets by key. Who overrides its hooks calls the base first when created and last when destroyed.</summary>
public abstract class BaseBehaviour(Node node) : Component(node)
{
    private BaseScriptWrapper? _baseScriptWrapper;

    /// <summary>
    /// True before creation as well as after destruction, since the wrapper is missing in both.
    /// </summary>
    public bool IsDestroy => _baseScriptWrapper is null or { mIsDestroy: true };

    public AddressableTask<T> LoadAsset<T>(string key)
        where T : class =>
        (_baseScriptWrapper ?? throw new InvalidOperationException($"{GetType().Name} loads '{key}' before it was created or after it was destroyed")).LoadAsset<T>(key);

    protected override void OnCreated() => _baseScriptWrapper = new BaseScriptWrapper(this);

    /// <summary>
    /// Destroying the wrapper takes its listeners off; clearing the field then makes a later
    /// LoadAsset throw.
    /// </summary>
    protected override void OnDestroyed()
    {
        _baseScriptWrapper?.Destroy();
        _baseScriptWrapper = null;
    }

    protected virtual void OnAssetLoaded(string key, object? asset)
    {
    }

    protected void OnProgress(string key, float progress)
    {
    }

    public sealed class BaseScriptWrapper(BaseBehaviour behaviour) : BaseScript
    {
        private readonly BaseBehaviour _baseBehaviour = behaviour;

        protected override void OnAssetLoaded(string key, object? asset)
        {
            if (_baseBehaviour.Exists())
            {
                _baseBehaviour.OnAssetLoaded(key, asset);
            }
        }

        protected override void OnProgress(string key, float progress)
        {
            if (_baseBehaviour.Exists())
            {
                _baseBehaviour.OnProgress(key, progress);
            }
        }
    }
}
