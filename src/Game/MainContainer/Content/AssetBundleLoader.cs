using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>
/// Opens a scene out of a single bundle that no catalog lists: so somebody can try a level before the servers offer it. Only an installation with a
/// <see cref="Deployment.SingleBundle"/> does so. The bundle may do no more than any other that was fetched.
/// </summary>
public sealed class AssetBundleLoader : Persistent<AssetBundleLoader>
{
    /// <summary>Fetches the bundle unless it lies on this device.</summary>
    public IEnumerator<Wait> DownloadAndLoadAssetBundle(string scene)
    {
        var download = new SceneDownload(scene, [Deployment.Current.SingleBundle]);
        yield return Wait.Until(() => download.End is not DownloadEnd.None);
        if (download.End is not DownloadEnd.Done)
        {
            Host.Log.Warning($"'{scene}' didn't come from {Deployment.Current.SingleBundle}: {download.End}");
            yield break;
        }
        var load = Host.Scenes.Load(scene);
        yield return Wait.Until(() => load.IsDone);
        DataManager.Instance.DisbleMiniGameLoading();
    }
}
