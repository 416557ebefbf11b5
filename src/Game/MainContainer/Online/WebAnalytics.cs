using System.Net.Http.Json;

namespace Orvel_Kestrin;

/// <summary>Sends events to the installation's service. As long as it has none, nobody is told anything.</summary>
public sealed class WebAnalytics : IAnalytics
{
    public void Send(string name, IReadOnlyList<(string Name, object Value)> parameters)
    {
        var service = Deployment.Current.Analytics;
        if (service is "" || Deployment.IsInside(service))
            return;
        var content = new { name, parameters = parameters.ToDictionary(parameter => parameter.Name, parameter => parameter.Value) };
        _ = WebClient.Current.Ask(() => new(HttpMethod.Post, service + "/events") { Content = JsonContent.Create(content) });
    }
}
