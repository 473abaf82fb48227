/*
 * Runs a Kestrel server on loopback and passes requests to the first service that owns them.
 * Receive takes a fault, if one is set for the path, before it reads the body. Serve then gets the
 * service's answer or turns an exception into a refusal, and after that the fault may delay, spoil
 * or cut the reply. The constructor returns with the server started and Address filled in.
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
internal sealed class FrontDoor : IAsyncDisposable
{
    /// <summary>
    /// 1 &lt;&lt; 20 is 1,048,576 bytes. Kestrel fails the read of a longer body, which bounds what
    /// Receive buffers for one request.
    /// </summary>
    const long LongestBody = 1 << 20;

    readonly WebApplication m_app;
    readonly IReadOnlyList<IService> m_services;
    readonly Faults m_faults;
    readonly LogSink m_log;

    public FrontDoor(int port, IReadOnlyList<IService> services, Faults faults, LogSink log)
    {
        // The fields are set before Start, because a request can arrive as soon as the port is
        // open.
        m_services = services;
        m_faults = faults;
        m_log = log;
        var builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions());
        builder.WebHost.UseKestrelCore().ConfigureKestrel(kestrel =>
        {
            kestrel.AddServerHeader = false;
            kestrel.Limits.MaxRequestBodySize = LongestBody;
            kestrel.Listen(IPAddress.Loopback, port);
        });
        m_app = builder.Build();
        m_app.Run(Receive);
        m_app.Start();
        // Read after Start: port 0 lets the system choose, and its choice is known only once the
        // port is bound.
        var addresses = m_app.Services.GetRequiredService<IServer>().Features.Get<IServerAddressesFeature>()!;
        Address = new Uri(addresses.Addresses.First());
    }

    public Uri Address { get; }

    public async ValueTask DisposeAsync()
    {
        // With a token that is already cancelled, the stop does not wait for running requests to
        // finish.
        await m_app.StopAsync(new CancellationToken(canceled: true));
        await m_app.DisposeAsync();
    }

    async Task Receive(HttpContext context)
    {
        var fault = m_faults.Take(context.Request.Path);
        if (fault?.Name == Faults.Down)
        {
            context.Abort();
            return;
        }

        using var body = new MemoryStream();
        await context.Request.Body.CopyToAsync(body, context.RequestAborted);
        var call = new Call(context.Request.Method, context.Request.Path.ToString(), context.Request.Headers, body.ToArray());
        var answer = Serve(call, fault);
        if (fault is not null)
        {
            await m_faults.Hold(fault, context.RequestAborted);
            answer = Faults.Spoil(fault, answer);
        }

        context.Response.StatusCode = answer.Status;
        context.Response.ContentType = answer.ContentType;
        context.Response.ContentLength = answer.Body.Length;
        if (fault?.Name == Faults.CutOff)
        {
            // ContentLength already promises the whole body, so of 101 bytes 50 go out and the
            // client misses the rest. Without the flush, Abort could drop those 50 while they are
            // still buffered.
            await context.Response.Body.WriteAsync(answer.Body.AsMemory(0, answer.Body.Length / 2), context.RequestAborted);
            await context.Response.Body.FlushAsync(context.RequestAborted);
            context.Abort();
            return;
        }

        await context.Response.Body.WriteAsync(answer.Body, context.RequestAborted);
    }

    Answer Serve(Call call, Fault? fault)
    {
        var service = m_services.FirstOrDefault(service => service.Owns(call));
        if (service is null)
        {
            return Answer.NotFound;
        }

        // This fault and the next are tested before service.Serve, so the service does no work for
        // them. A path that nobody owns has already got NotFound.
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
            m_log.Write($"refused {call.Path}: {refusal.Code} {refusal.Message}");
            return service.Refuse(refusal.Code, refusal.Message);
        }
        catch (Exception exception)
        {
            m_log.Write($"failed {call.Path}: {exception}");
            return service.Refuse(Cs.EnumErrorCode.ServerInternalError, "The server could not do this.");
        }
    }
}
