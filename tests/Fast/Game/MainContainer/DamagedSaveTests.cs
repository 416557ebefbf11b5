using BrindleCove.Engine;
using Orvel_Kestrin;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

public sealed class DamagedSaveTests
{
    /// <summary>Coins after the next start, with and without the copy that the game keeps.</summary>
    [Theory]
    [InlineData("whole", 20, 20)]
    [InlineData("missing", 10, 0)]
    [InlineData("empty", 10, 0)]
    [InlineData("cut off", 10, 0)]
    [InlineData("cut off between two blocks", 10, 0)]
    [InlineData("another key", 10, 0)]
    [InlineData("another record", 10, 0)]
    [InlineData("no record", 10, 0)]
    [InlineData("older", 20, 20)]
    public void WhatAFileHolds(string file, int coinsWithCopy, int coinsWithout)
    {
        Assert.Equal(coinsWithCopy, CoinsAfter(file, hasCopy: true));
        Assert.Equal(coinsWithout, CoinsAfter(file, hasCopy: false));
    }

    private static int CoinsAfter(string file, bool hasCopy)
    {
        var disk = new MemoryDisk();
        using (var game = new ShellGame(disk))
        {
            game.Step();
            game.Data.AddGoldCoinCount(10, -1);
            game.Step();
            game.Data.AddGoldCoinCount(10, -1);
            game.Step();
            Damage(disk, file);
        }
        if (!hasCopy)
            disk.Delete("GameData.json.bak");

        using var next = new ShellGame(disk);
        next.Step();
        using var afterThat = new ShellGame(disk);
        Assert.Equal(next.Data.gameData.GoldCoinCount, afterThat.Data.gameData.GoldCoinCount);
        return afterThat.Data.gameData.GoldCoinCount;
    }

    private static void Damage(MemoryDisk disk, string file)
    {
        const string Name = "GameData.json";
        var content = disk.Read(Name)!;
        using var cipher = new RecordCipher(BaseDataManager.encryptionKey, BaseDataManager.iv);
        using var other = new RecordCipher(new byte[16], new byte[16]);
        switch (file)
        {
            case "whole": return;
            case "missing": disk.Delete(Name); return;
            case "empty": content = []; break;
            case "cut off": content = content[..1001]; break;
            case "cut off between two blocks": content = content[..1600]; break;
            case "another key": content = other.Encrypt(cipher.Decrypt(content)); break;
            case "another record": content = cipher.Encrypt(RecordJson.Write(new VersionData())); break;
            case "no record": content = cipher.Encrypt("[1,2,3]"u8); break;
            case "older": content = cipher.Encrypt("\uFEFF{\"GoldCoinCount\":20,\"gone since then\":{\"a\":[1]}}"u8); break;
            default: throw new ArgumentException(file);
        }
        disk.Write(Name, content);
    }
}
