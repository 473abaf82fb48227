/*
 * Steps in when the engine turns a host value into a script value: what the switch converts is
 * final, and for the rest the engine is told to do it itself. Delegates and decimals go to the
 * helpers of the shared ScriptEnv, while a task becomes a promise that Settle resolves or rejects
 * later.
 */
using System.Numerics;
using Jint;
using Jint.Native;
using Jint.Runtime.Interop;

namespace Kavora.Client;

/// <summary>Values on their way to scripts that must not become floats or copies. What compiled code awaits becomes a promise.</summary>
internal sealed class ScriptValues(ScriptEnv env) : IObjectConverter
{
    /// <summary>
    /// 2^53 - 1: beyond it a script number can no longer tell neighbours apart, as 9007199254740993
    /// would turn into 9007199254740992.
    /// </summary>
    private const long MostExact = 9007199254740991;

    public bool TryConvert(Engine engine, object value, out JsValue result)
    {
        // The order counts for ArrayBuffer: the arm for null bytes must precede the one that
        // constructs a buffer. A long of 5 falls through to the last arm and stays a plain number.
        var converted = value switch
        {
            Delegate callback => env.Delegates.ToFunction(callback),
            Task task => Promise(engine, task),
            decimal amount => env.Decimals.Wrap(engine, amount),
            ArrayBuffer { Bytes: null } => JsValue.Null,
            ArrayBuffer { Bytes: var bytes } => engine.Intrinsics.ArrayBuffer.Construct(bytes),
            long number and (> MostExact or < -MostExact) => new JsBigInt(new BigInteger(number)),
            ulong number and > MostExact => new JsBigInt(new BigInteger(number)),
            _ => null,
        };
        // JsValue.Null is an object and not a C# null, so an ArrayBuffer without bytes still
        // counts as converted.
        result = converted ?? JsValue.Undefined;
        return converted is not null;
    }

    private static JsValue Promise(Engine engine, Task task)
    {
        var (promise, resolve, reject) = engine.Advanced.RegisterPromise();
        _ = Settle();
        return promise;

        // Runs at once up to the await, so a finished task settles its promise before the script
        // receives it.
        async Task Settle()
        {
            try
            {
                await task;
                // Only string and int results are passed on; a Task<bool>, for one, resolves to
                // undefined.
                resolve(task switch { Task<string> text => text.Result ?? JsValue.Null, Task<int> number => number.Result, _ => JsValue.Undefined });
            }
            catch (Exception error)
            {
                // The script gets the message alone, without type or stack.
                reject(error.Message);
            }
        }
    }
}
