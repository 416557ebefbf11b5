using System.Globalization;
using Microsoft.Data.Sqlite;

namespace BrindleCove.Services;

/// <summary>
/// The stand-ins' memory. Several running games may open the same file. A damaged one is set aside, and its last good copy steps in. Without
/// one it is begun anew: players come back with what their devices know of them.
/// </summary>
internal sealed class ServiceDatabase : IDisposable
{
    private const int Patience = 5;             // seconds for which another game may hold the file
    private const int CopyEvery = 10 * 60_000;  // milliseconds

    /// <summary>Of the last good copy.</summary>
    public const string CopyEnding = ".bak";

    // SQLite's own numbers: a damaged file, one that is none, one that is gone, and one that ends too early.
    private const int Damaged = 11, NoDatabase = 26, Gone = 14, CutOff = 522;

    // The first shape knew players by number, when no page could make one yet.
    private const string Clearing = """
        drop view if exists shown_players;
        drop table if exists players; drop table if exists devices; drop table if exists friends; drop table if exists requests;
        drop table if exists challenges; drop table if exists accounts; drop table if exists scores;
        pragma user_version = 2;
        """;

    private const string Schema = """
        create table if not exists players (
            id text primary key, account text not null default '', user_id text not null, name text not null,
            avatar integer not null default 0, stars integer not null default 0, levels integer not null default 0,
            coins integer not null default 0, admin integer not null default 0, adverts_blocked integer not null default 0, claims integer not null default 0,
            token text not null default '', country text not null default '', state text not null default '',
            city text not null default '', shows_place integer not null default 1, invitation text not null unique);
        create view if not exists shown_players as select id, name, avatar, user_id, stars, levels, admin,
            iif(shows_place, country, '') as country, iif(shows_place, state, '') as state, iif(shows_place, city, '') as city
            from players;
        create table if not exists departed (player text primary key);
        create table if not exists sessions (session text primary key, player text not null);
        create table if not exists devices (device text primary key, player text not null);
        create table if not exists friends (player text not null, friend text not null, primary key (player, friend));
        create table if not exists referrals (player text primary key, inviter text not null);
        create table if not exists ratings (player text not null, band integer not null, stars text not null, primary key (player, band));
        create table if not exists requests (
            id text not null, sender text not null, receiver text not null, status text not null, primary key (id, sender));
        create table if not exists challenges (
            id text not null, receiver text not null, challenger text not null, target text not null, seconds integer not null,
            status text not null, is_counted integer not null default 0, primary key (id, challenger));
        create table if not exists races (player text not null, level integer not null, seconds integer not null, primary key (player, level, seconds));
        create table if not exists documents (
            id text primary key, place text not null, sender text not null, time text not null, content text not null);
        create index if not exists documents_by_place on documents (place);
        create table if not exists marks (player text not null, mark text not null, document text not null, primary key (player, mark));
        create table if not exists handles (handle text primary key, sender text not null, receiver text not null, time text not null);
        create table if not exists places (place text primary key, version integer not null);
        create table if not exists accounts (id text primary key, ticket text not null unique, name text not null, code text not null default '');
        create table if not exists scores (
            board text not null, account text not null, score real not null, metadata text not null default '', primary key (board, account));
        create table if not exists saved_games (player text not null, name text not null, content text not null, primary key (player, name));
        """;

    private static readonly string[] parts = ["", "-wal", "-shm"];

    private readonly string file;
    private readonly string connection;
    private readonly Func<DateTime> clock;
    private readonly Lock opening = new(), watching = new();

    // Opened with the first request, which comes from another thread: the game's first frame doesn't wait for it. A
    // database in memory lives as long as this connection.
    private SqliteConnection? first;

    // A connection of its own, which never writes: only so does it notice the changes of all others.
    private SqliteConnection? watcher;

    private int rescues;
    private long? copied;                       // in milliseconds of the system's clock

    /// <param name="file">Path of the file, or "" for a database that lives as long as this object.</param>
    public ServiceDatabase(string file, Func<DateTime> clock)
    {
        (this.file, this.clock) = (file, clock);
        connection = new SqliteConnectionStringBuilder
        {
            DataSource = file is "" ? $"services-{Guid.NewGuid():N}" : file,
            Mode = file is "" ? SqliteOpenMode.Memory : SqliteOpenMode.ReadWrite,         // only Prepare begins one
            Cache = file is "" ? SqliteCacheMode.Shared : SqliteCacheMode.Default,
            DefaultTimeout = Patience,
        }.ToString();
    }

    private string CopyFile => file + CopyEnding;

    /// <summary>A new name for a copy on its way: several games may make one.</summary>
    private string Unfinished => $"{CopyFile}.{Guid.NewGuid():N}";

    /// <summary>Lets the file go. Other games on it aren't touched.</summary>
    public void Dispose()
    {
        if (copied is not null)
            Copy();
        lock (watching)
            lock (opening)
                Close();
    }

    /// <summary>Does all of the work or none of it.</summary>
    public T Run<T>(Func<Sql, T> work)
    {
        var result = Rescued(() =>
        {
            using var open = Open();
            try
            {
                using var transaction = open.BeginTransaction();
                var result = work(new Sql(open, transaction, clock()));
                transaction.Commit();
                return result;
            }
            catch (SqliteException)
            {
                SqliteConnection.ClearPool(open);       // it may still be in the middle of its work, and nobody shall go on with that
                throw;
            }
        });
        if (file is not "" && (copied is not { } last || Environment.TickCount64 - last > CopyEvery))
            Copy();
        return result;
    }

    /// <summary>Another number after each change, whoever made it.</summary>
    public long Changes() => Rescued(() =>
    {
        lock (watching)
        {
            using var command = (watcher ??= Open()).CreateCommand();
            command.CommandText = "pragma data_version";
            return (long)command.ExecuteScalar()!;
        }
    });

    private T Rescued<T>(Func<T> work)
    {
        var known = rescues;
        try
        {
            return work();
        }
        catch (SqliteException error) when (file is not "" && IsDamage(error))
        {
            lock (watching)
                lock (opening)
                    if (known == rescues)
                        SetAside();
            return work();
        }
    }

    private bool IsDamage(SqliteException error) =>
        error.SqliteErrorCode is Damaged or NoDatabase || error.SqliteExtendedErrorCode is CutOff || error.SqliteErrorCode is Gone && !File.Exists(file);

    // Another game may have done it already.
    private void SetAside()
    {
        rescues++;
        Close();
        using var turn = TakeTurn();
        if (IsWhole(file))
            return;
        foreach (var part in parts.Where(part => File.Exists(file + part)))
            File.Copy(file + part, $"{file}.damaged{part}", overwrite: true);
        if (HealInPlace())
            return;
        foreach (var part in parts)
            File.Delete(file + part);
        TakeCopy();
    }

    /// <summary>
    /// Games open and replace the file one after the other. Else one would begin an empty file while another is about to put the copy there.
    /// </summary>
    private FileStream? TakeTurn()
    {
        for (var end = Environment.TickCount64 + 1000 * Patience; Environment.TickCount64 < end; Thread.Sleep(10))
        {
            try
            {
                return new(file + ".turn", FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            }
            catch (UnauthorizedAccessException)
            {
                return null;
            }
            catch (IOException)
            {
                // another game has it
            }
        }
        return null;
    }

    /// <summary>Writes the copy over the damaged pages. Games that have the file open see it as any other change.</summary>
    private bool HealInPlace()
    {
        if (!File.Exists(CopyFile) || !IsWhole(CopyFile))
            return false;
        try
        {
            using (SqliteConnection copy = new(Alone(CopyFile)), damaged = new(Alone(file)))
            {
                copy.Open();
                damaged.Open();
                copy.BackupDatabase(damaged);
            }
            return IsWhole(file);
        }
        catch (SqliteException)
        {
            return false;
        }
    }

    /// <summary>Keeps the memory as it is now. A damaged one can't be read to its end, and leaves the copy alone.</summary>
    private void Copy()
    {
        copied = Environment.TickCount64;
        ClearUnfinished();
        var unfinished = Unfinished;
        try
        {
            using (var open = Open())
            {
                using var command = open.CreateCommand();
                command.CommandText = "vacuum into @copy";
                command.Parameters.AddWithValue("@copy", unfinished);
                command.ExecuteNonQuery();
            }
            File.Move(unfinished, CopyFile, overwrite: true);
        }
        catch (Exception error) when (error is SqliteException or IOException or UnauthorizedAccessException)
        {
            Discard(unfinished);        // the next one may succeed
        }
    }

    /// <summary>A game may be killed while it copies.</summary>
    private void ClearUnfinished()
    {
        var path = Path.GetFullPath(CopyFile);
        foreach (var left in Directory.GetFiles(Path.GetDirectoryName(path)!, $"{Path.GetFileName(path)}.*"))
            if (DateTime.UtcNow - File.GetLastWriteTimeUtc(left) > TimeSpan.FromMilliseconds(CopyEvery))
                Discard(left);
    }

    private void TakeCopy()
    {
        if (file is "" || File.Exists(file) && new FileInfo(file).Length > 0 || !File.Exists(CopyFile))
            return;
        var unfinished = Unfinished;
        try
        {
            File.Copy(CopyFile, unfinished);
            if (IsWhole(unfinished))
            {
                foreach (var part in parts)
                    File.Delete(file + part);           // a log that was left would be played over the copy
                File.Move(unfinished, file);
            }
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // another game has done it, or nobody can: then it is begun anew
        }
        Discard(unfinished);
    }

    private static void Discard(string unfinished)
    {
        try
        {
            File.Delete(unfinished);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // it is in nobody's way
        }
    }

    private static bool IsWhole(string database)
    {
        using var open = new SqliteConnection(Alone(database));
        try
        {
            open.Open();
            using var command = open.CreateCommand();
            command.CommandText = "pragma integrity_check(1)";
            return command.ExecuteScalar() is "ok";
        }
        catch (SqliteException)
        {
            return false;
        }
    }

    /// <summary>Opens a file for one piece of work.</summary>
    private static string Alone(string database, SqliteOpenMode mode = SqliteOpenMode.ReadWrite) =>
        new SqliteConnectionStringBuilder { DataSource = database, Mode = mode, DefaultTimeout = Patience, Pooling = false }.ToString();

    private void Close()
    {
        watcher?.Dispose();
        if (first is not null)
            SqliteConnection.ClearPool(first);
        first?.Dispose();
        (watcher, first) = (null, null);
    }

    private SqliteConnection Open()
    {
        lock (opening)
            first ??= Prepare();
        var open = new SqliteConnection(connection);
        open.CreateFunction("folded", static (string? text) => text?.ToLowerInvariant(), isDeterministic: true);      // SQLite's own knows only A to Z
        open.Open();
        return open;
    }

    private SqliteConnection Prepare()
    {
        using var turn = file is "" ? null : TakeTurn();
        TakeCopy();
        if (file is not "" && !File.Exists(file))
        {
            using var begun = new SqliteConnection(Alone(file, SqliteOpenMode.ReadWriteCreate));
            begun.Open();
        }
        var opened = new SqliteConnection(connection);
        try
        {
            opened.Open();
            using var command = opened.CreateCommand();
            command.CommandText = "pragma user_version";
            var isOld = Convert.ToInt32(command.ExecuteScalar(), CultureInfo.InvariantCulture) < 2;
            command.CommandText = "pragma journal_mode = wal";
            command.ExecuteNonQuery();
            command.CommandText = (isOld ? Clearing : "") + Schema;         // behind an answer, nobody would hear that they have failed
            command.ExecuteNonQuery();
            return opened;
        }
        catch
        {
            SqliteConnection.ClearPool(opened);
            opened.Dispose();
            throw;
        }
    }
}

/// <summary>SQL inside a transaction. Whatever stands in braces travels as a bound value, never as a part of the text.</summary>
internal sealed class Sql(SqliteConnection connection, SqliteTransaction transaction, DateTime now)
{
    /// <summary>The service's time, as texts that sort like it.</summary>
    public string Now => After(TimeSpan.Zero);

    /// <summary>When the day began for those who live in the time zone of this machine.</summary>
    public string Midnight => Write(now.Kind is DateTimeKind.Utc ? now.ToLocalTime().Date.ToUniversalTime() : now.Date);

    public string After(TimeSpan time) => Write(now + time);

    /// <summary>So much time has passed since a moment, which is written as <see cref="Now"/> is.</summary>
    public bool IsOver(string since, TimeSpan time) => string.CompareOrdinal(since, After(-time)) <= 0;

    /// <summary>Returns the number of rows that changed.</summary>
    public int Do(FormattableString text)
    {
        using var command = Command(text);
        return command.ExecuteNonQuery();
    }

    /// <summary>The first value of the first row; null without one.</summary>
    public string? Value(FormattableString text)
    {
        using var command = Command(text);
        return command.ExecuteScalar() is { } value and not DBNull ? Convert.ToString(value, CultureInfo.InvariantCulture) : null;
    }

    public List<string[]> Rows(FormattableString text)
    {
        using var command = Command(text);
        using var reader = command.ExecuteReader();
        var rows = new List<string[]>();
        while (reader.Read())
            rows.Add([.. Enumerable.Range(0, reader.FieldCount).Select(Text)]);
        return rows;

        string Text(int column) => Convert.ToString(reader.GetValue(column), CultureInfo.InvariantCulture)!;
    }

    private static string Write(DateTime time) => time.ToString("O", CultureInfo.InvariantCulture);

    private SqliteCommand Command(FormattableString text)
    {
        var command = connection.CreateCommand();
        command.Transaction = transaction;
        var names = new object[text.ArgumentCount];
        for (var i = 0; i < names.Length; i++)
        {
            names[i] = $"@p{i}";
            command.Parameters.AddWithValue($"@p{i}", text.GetArgument(i));
        }
        command.CommandText = string.Format(CultureInfo.InvariantCulture, text.Format, names);
        return command;
    }
}
