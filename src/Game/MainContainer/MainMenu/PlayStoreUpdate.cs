/*
 * Fetches an XML list at the start, compares its version number with the running build's and, if
 * it is higher, saves a mark and may show a pop-up.
 */
using BrindleCove.Engine;
using UTF;

namespace Orvel_Kestrin;

/// <summary>Tells the player, at most once a run, that there is a newer version.</summary>
public sealed class PlayStoreUpdate : Component
{
    protected override void Started()
    {
        if (UtilityData.inappUpdate || !UtilityClass.IsConnectedToInternet())
            return;
        // Set before the request, so a failed reply doesn't clear it; being offline returns
        // earlier and leaves a later start free to ask.
        UtilityData.inappUpdate = true;
        Run(WebClient.Get(UtilityData.linkForUpdatePopUp, ParseXML));
    }

    private void ParseXML(WebReply list)
    {
        if (NewestVersion(list) is not { } version)
        {
            Host.Log.Warning($"Whether there is a newer version is unknown: {list.Error ?? "the list names none"}");
            return;
        }
        var record = DataManager.Instance.gameData;
        if (version <= UtilityClass.GetBundleVersionCode())
            return;
        record.ischeckUpdate = true;
        DataManager.Instance.SaveGameData();
        if (UtilityData.rateUsUrl is not "")        // nobody could get it
            PopUpPage.ShowPopup(POPUPID.UPDATE_POP_UP);
    }

    /// <summary>
    /// The first such element counts, the root included; a failed reply, no element or text like
    /// 1.2 gives null.
    /// </summary>
    private static int? NewestVersion(WebReply list) =>
        list.IsSuccess && int.TryParse(OutsideXml.Read(list.Text)?.DescendantsAndSelf("version").FirstOrDefault()?.Value, out var version) ? version : null;
}
