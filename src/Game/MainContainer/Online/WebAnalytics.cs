using System.Net.Http.Json;
using UTF;

namespace Orvel_Kestrin;

/// <summary>
/// Sends events to the installation's service, if it has one and a privacy policy that speaks of it: the game's own promises that nobody is
/// told anything.
/// </summary>
public sealed class WebAnalytics : IAnalytics
{
    public void Send(string name, IReadOnlyList<(string Name, object Value)> parameters)
    {
        var service = Deployment.Current.Analytics;
        if (service is "" || Deployment.IsInside(service) || UtilityData.privacyPolicy is "")
            return;
        var content = new { name, parameters = parameters.ToDictionary(parameter => parameter.Name, parameter => parameter.Value) };
        _ = WebClient.Current.Ask(() => new(HttpMethod.Post, service + "/events") { Content = JsonContent.Create(content) });
    }
}
