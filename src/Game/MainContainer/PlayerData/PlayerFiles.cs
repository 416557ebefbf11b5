using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>The encrypted records in the save folder of the running game.</summary>
public static class PlayerFiles
{
    private sealed class Door
    {
        public RecordFiles? Files;
    }

    public static RecordFiles Current => GameHost.Current.State<Door>().Files ??=
        new RecordFiles(GameHost.Current.Files, new RecordCipher(BaseDataManager.encryptionKey, BaseDataManager.iv));
}
