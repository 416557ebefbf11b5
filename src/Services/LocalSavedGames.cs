using BrindleCove.Engine;
using Orvel_Kestrin;

namespace BrindleCove.Services;

/// <summary>Keeps saved games beside the players' folders: they outlast a folder that is lost.</summary>
internal sealed class LocalSavedGames(GameHost host, ServiceDatabase database, string player) : ISavedGames
{
    public Task<string> Read(string name) => host.Beside(() =>
        database.Run(sql => sql.Value($"select content from saved_games where player = {player} and name = {name}")) ?? "");

    public Task Write(string name, string text) => host.Beside(() =>
        database.Run(sql => sql.Do($"insert or replace into saved_games (player, name, content) values ({player}, {name}, {text})")));
}
