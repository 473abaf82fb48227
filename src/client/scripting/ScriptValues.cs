using System.Numerics;
using Jint;
using Jint.Native;
using Jint.Runtime.Interop;

namespace Kavora.Client;

/// <summary>Values on their way to scripts that must not become floats or copies.</summary>
internal sealed class ScriptValues(ScriptEnv env) : IObjectConverter
{
    private const long MostExact = 9007199254740991;

    public bool TryConvert(Engine engine, object value, out JsValue result)
    {
        JsValue? converted = value switch
        {
            Delegate callback => env.Delegates.ToFunction(callback),
            decimal amount => env.Decimals.Wrap(engine, amount),
            ArrayBuffer { Bytes: { } bytes } => engine.Intrinsics.ArrayBuffer.Construct(bytes),
            long number and (> MostExact or < -MostExact) => new JsBigInt(new BigInteger(number)),
            ulong number and > MostExact => new JsBigInt(new BigInteger(number)),
            _ => null,
        };
        result = converted ?? JsValue.Undefined;
        return converted is not null;
    }
}
