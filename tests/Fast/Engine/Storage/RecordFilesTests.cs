/*
 * Damages a saved record in several ways and checks that RecordFiles falls back on the copy before
 * it. Save and Load each build a new DataFolder and RecordFiles over the same MemoryDisk, so only
 * what is on the disk passes from one to the other, as between two starts. Both end the frame,
 * because that brings changes to the disk; Load needs it too, since a rescue moves and rewrites
 * files.
 */
using BrindleCove.Engine;
using Xunit;

namespace BrindleCove.Tests.Engine.Storage;

public sealed class RecordFilesTests
{
    private sealed class Purse
    {
        /// <summary>
        /// Differs from both saved amounts, so a record made of defaults can't pass for a rescued
        /// one.
        /// </summary>
        public int coins = 50;
        public string[] notes = ["a note that fills more than one block of the cipher"];
    }

    private static readonly RecordCipher Cipher = new("0123456789abcdef"u8.ToArray(), "fedcba9876543210"u8.ToArray());

    [Theory]
    [InlineData("cut to half")]
    [InlineData("empty")]
    [InlineData("one byte changed")]
    [InlineData("another program's file")]
    [InlineData("written under another key")]
    [InlineData("missing")]
    public void TheLastGoodCopyStepsInForADamagedFile(string damage)
    {
        var disk = new MemoryDisk();
        var purse = new Purse();
        // The second save leaves 70 in purse and the earlier 60 in purse.bak.
        foreach (var coins in new[] { 60, 70 })
        {
            purse.coins = coins;
            Save(disk, purse);
        }

        Damage(disk, damage);
        var rescued = Load(disk);
        Assert.Equal((RecordState.Whole, 60), (rescued.State, rescued.Record!.coins));
        Assert.Equal(damage != "missing", disk.FileExists("purse.damaged"));
        // Loads once more, as the next start would, and must find the same 60 after the rescue.
        Assert.Equal(60, Load(disk).Record!.coins);

        // With the backup gone nothing can step in, and the state has to tell an absent file from
        // an unreadable one.
        disk.Delete("purse.bak");
        Damage(disk, damage);
        Assert.Equal(damage == "missing" ? RecordState.Missing : RecordState.Damaged, Load(disk).State);
    }

    private static void Damage(MemoryDisk disk, string damage)
    {
        var content = disk.Read("purse")!;
        switch (damage)
        {
            case "cut to half": disk.Write("purse", content.AsSpan(0, content.Length / 2)); break;
            case "empty": disk.Write("purse", []); break;
            case "one byte changed": content[^20] ^= 1; disk.Write("purse", content); break;
            case "another program's file": disk.Write("purse", "<?xml version=\"1.0\"?>"u8); break;
            case "written under another key":
                // The content is a well-formed record; what makes it unreadable is that its keys
                // are not those of Cipher.
                using (var other = new RecordCipher(new byte[16], new byte[16]))
                    disk.Write("purse", other.Encrypt(RecordJson.Write(new Purse())));
                break;
            case "missing": disk.Delete("purse"); break;
            default: throw new ArgumentException(damage);
        }
    }

    private static void Save(MemoryDisk disk, Purse purse)
    {
        var files = new RecordFiles(new DataFolder(disk, _ => { }), Cipher);
        files.SaveAtEndOfFrame("purse", purse);
        files.Folder.EndFrame();
    }

    private static (RecordState State, Purse? Record) Load(MemoryDisk disk)
    {
        var files = new RecordFiles(new DataFolder(disk, _ => { }), Cipher);
        var loaded = files.Load<Purse>("purse");
        files.Folder.EndFrame();
        return loaded;
    }
}
