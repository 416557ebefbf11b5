namespace BrindleCove.Services;

/// <summary>Accounts, and the saved games that belong to them.</summary>
internal sealed class AccountDesk(ServiceDatabase database)
{
    private const int LongestSave = 4_000_000;

    public Reply Account(Request request) => database.Run(sql => (request.Method, request.Path) switch
    {
        (_, _) when request.Account is "" => Reply.Forbidden,
        ("POST", []) => SignIn(sql, request.Account),
        ("POST", ["code"]) when Recognise(sql, request) is { } id => GiveCode(sql, id),
        _ => Reply.Forbidden,
    });

    public Reply Save(Request request) => request.Path is not [var name] || request.Account is ""
        ? Reply.Forbidden
        : database.Run(sql => request.Method switch
        {
            "GET" => new(sql.Value($"select content from saved_games where player = {request.Account} and name = {name}") ?? ""),
            "PUT" when request.Body.Length <= LongestSave => Write(sql, request, name),
            _ => Reply.Forbidden,
        });

    /// <summary>The account that a request proves; null for none. It belongs to the player who asked with it last.</summary>
    public static string? Recognise(Sql sql, Request request)
    {
        var id = sql.Value($"select id from accounts where ticket = {request.Account}");
        if (id is not null && request.Player(sql) is { } player)
            sql.Do($"""
                update players set account = iif(id = {player}, {id}, '') where (id = {player}) <> (account = {id})
                """);
        return id;
    }

    // On this machine the ticket is the name of a folder, and nobody's business. An account is called as a player is who hasn't said his name.
    private static Reply SignIn(Sql sql, string ticket)
    {
        sql.Do($"insert or ignore into accounts (id, ticket, name) values ({Ids.New(12)}, {ticket}, {Ids.NewName()})");
        var row = sql.Rows($"select id, name from accounts where ticket = {ticket}")[0];
        return new(string.Join(Orvel_Kestrin.Backend.FieldSeparator, row));
    }

    private static Reply GiveCode(Sql sql, string id)
    {
        var code = Ids.New(16);
        sql.Do($"update accounts set code = {code} where id = {id}");
        return new(code);
    }

    private static Reply Write(Sql sql, Request request, string name)
    {
        Recognise(sql, request);
        sql.Do($"insert or replace into saved_games (player, name, content) values ({request.Account}, {name}, {request.Body})");
        return Reply.Done;
    }
}
