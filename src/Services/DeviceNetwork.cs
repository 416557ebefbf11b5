/*
 * Tells whether a network is there, and measures the round trip to the deployment's ping target in
 * milliseconds: null means no answer, 0 that no target is set.
 */
using System.Net.NetworkInformation;
using Orvel_Kestrin;

namespace BrindleCove.Services;

/// <summary>The device's network. Stand-ins inside the program are reachable without one.</summary>
internal sealed class DeviceNetwork : INetwork
{
    private const int Patience = 2000;          // milliseconds

    public bool IsReachable =>
        Deployment.Current.Backend.Contains(Deployment.InsideHost, StringComparison.Ordinal) || NetworkInterface.GetIsNetworkAvailable();

    public async Task<int?> Ping()
    {
        if (!IsReachable)
            return null;
        if (Deployment.Current.PingTarget is not { Length: > 0 } target)
            return 0;
        try
        {
            using var ping = new Ping();
            var reply = await ping.SendPingAsync(target, Patience);
            // Ping reports a timeout by its status and not by an exception, so both ways of
            // failing end in null.
            return reply.Status == IPStatus.Success ? (int)reply.RoundtripTime : null;
        }
        catch (PingException)
        {
            return null;
        }
    }
}
