/*
 * Runs a Kestrel server on loopback whose Services are set after it has started; until then the
 * list is empty and Serve answers NotFound. Receive turns foreign web pages away, takes a fault
 * for the path, buffers the body and asks Serve for an answer, which holds either bytes or the
 * path of a file. Without a fault the answer goes out as it is; otherwise the fault may delay,
 * spoil or cut it.
 */
using System.Net;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Hosting.Server.Features;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;

namespace Kavora.Cluster;

/// <summary>The one loopback address through which all servers are reached.</summary>
internal sealed class HttpEndpoint : IAsyncDisposable
{
    /// <summary>A batch of a tester's log is the longest.</summary>
    private const long LongestBody = 8 << 20;

    private readonly WebApplication _app;
    private readonly Faults _faults;
    private readonly LogSink _log;

    public HttpEndpoint(int port, Faults faults, LogSink log)
    {
        _faults = faults;
        _log = log;
        var builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions());
        builder.WebHost.UseKestrelCore().ConfigureKestrel(kestrel =>
        {
            kestrel.AddServerHeader = false;
            // 8 << 20 is 8,388,608 bytes. The read of a longer body fails in Receive, before a
            // service sees the call.
            kestrel.Limits.MaxRequestBodySize = LongestBody;
            kestrel.Listen(IPAddress.Loopback, port);
        });
        // Has to be registered before Build, which fixes the services that the host will use.
        builder.Services.AddSingleton<IHostLifetime, GuestLifetime>();
        _app = builder.Build();
        _app.Run(Receive);
        try
        {
            _app.Start();
        }
        catch (IOException error) when (port != 0)
        {
            // Port 0 lets the system pick a free port, so only a named port can be reported as a
            // setting to change; with 0 the IOException passes on unchanged.
            throw new ArgumentException($"Port {port} is taken. End what listens there, or name another in the settings.", error);
        }

        var addresses = _app.Services.GetRequiredService<IServer>().Features.Get<IServerAddressesFeature>()!;
        Address = new Uri(addresses.Addresses.First());
    }

    public Uri Address { get; }

    /// <summary>The servers that answer here, once they are there.</summary>
    public IReadOnlyList<IService> Services { get; set; } = [];

    public async ValueTask DisposeAsync()
    {
        await _app.StopAsync(new CancellationToken(canceled: true));
        await _app.DisposeAsync();
    }

    /// <summary>A web page can make a browser send to the loopback address, under its own origin or under a name that it has bent here.</summary>
    private static bool IsOwn(HttpRequest request) =>
        request.Host.Host is "127.0.0.1" or "localhost" && request.Headers.Origin.All(origin => origin == $"http://{request.Host}");

    private async Task Receive(HttpContext context)
    {
        // Tested before Take, so that a foreign request uses up no fault. A request without an
        // Origin header passes that half of the test, since All holds for an empty list; one that
        // names another site as its origin gets 403.
        if (!IsOwn(context.Request))
        {
            context.Response.StatusCode = StatusCodes.Status403Forbidden;
            return;
        }

        var fault = _faults.Take(context.Request.Path);
        if (fault?.Name == Faults.Down)
        {
            context.Abort();
            return;
        }

        using var body = new MemoryStream();
        await context.Request.Body.CopyToAsync(body, context.RequestAborted);
        var call = new Call(context.Request.Method, context.Request.Path.ToString(), context.Request.Headers, body.ToArray());
        var answer = Serve(call, fault);
        // Without a fault the file is streamed and not loaded whole, and the status stays at its
        // default of 200.
        if (fault is null && answer.File is { } file)
        {
            context.Response.ContentType = answer.ContentType;
            context.Response.ContentLength = new FileInfo(file).Length;
            await context.Response.SendFileAsync(file, context.RequestAborted);
            return;
        }

        // A file comes this far only with a fault. Its bytes are loaded because Spoil and the
        // cut-off work on Body.
        if (answer.File is not null)
        {
            answer = Answer.Of(await File.ReadAllBytesAsync(answer.File, context.RequestAborted));
        }

        // The service has done its work by now, so only the reply suffers. Hold waits for Late
        // alone, and Spoil changes the body for Empty, Senseless and Garbage alone.
        if (fault is not null)
        {
            await _faults.Hold(fault, context.RequestAborted);
            answer = Faults.Spoil(fault, answer);
        }

        context.Response.StatusCode = answer.Status;
        context.Response.ContentType = answer.ContentType;
        context.Response.ContentLength = answer.Body.Length;
        if (fault?.Name == Faults.CutOff)
        {
            await context.Response.Body.WriteAsync(answer.Body.AsMemory(0, answer.Body.Length / 2), context.RequestAborted);
            await context.Response.Body.FlushAsync(context.RequestAborted);
            context.Abort();
            return;
        }

        await context.Response.Body.WriteAsync(answer.Body, context.RequestAborted);
    }

    private Answer Serve(Call call, Fault? fault)
    {
        // The first owner in the list wins, so the order matters if two services own the same
        // call.
        var service = Services.FirstOrDefault(service => service.Owns(call));
        if (service is null)
        {
            return Answer.NotFound;
        }

        if (fault?.Name == Faults.Expired)
        {
            return Answer.Unauthorized;
        }

        if (fault?.Name == Faults.Refused)
        {
            return service.Refuse(Cs.EnumErrorCode.ServerRequestBusy, "The servers refuse this request.");
        }

        try
        {
            return service.Serve(call);
        }
        catch (Refusal refusal)
        {
            _log.Write($"refused {call.Path}: {refusal.Code} {refusal.Message}");
            return service.Refuse(refusal.Code, refusal.Message);
        }
        catch (Exception exception)
        {
            // The log gets the whole exception with its stack, the client only a general sentence.
            _log.Write($"failed {call.Path}: {exception}");
            return service.Refuse(Cs.EnumErrorCode.ServerInternalError, "The server could not do this.");
        }
    }
}
