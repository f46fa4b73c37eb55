using System.Data;
using System.Diagnostics;
using Microsoft.Data.Sqlite;
using Newtonsoft.Json;
using SQLitePCL;

namespace Orvanta.Kinetra.Server;

/// <summary>
/// The players' accounts and saves on disk. What a finished command has changed survives a crash; the rest never happened.
/// </summary>
/// <remarks>
/// Nobody waits for the disk: a power cut may take the last moments, but leaves a whole database, and the game has its own save.
/// </remarks>
sealed class PlayerStore : IDisposable
{
    const string FileName = "players.db";

    const string Schema = """
        -- Otherwise the log's index is memory that programs share, which network disks don't have.
        PRAGMA locking_mode = EXCLUSIVE;
        PRAGMA synchronous = NORMAL;
        PRAGMA journal_mode = WAL;
        -- Tables are made while there is nothing to lose yet.
        PRAGMA synchronous = OFF;
        CREATE TABLE IF NOT EXISTS accounts (id TEXT PRIMARY KEY, record TEXT NOT NULL) WITHOUT ROWID;
        CREATE TABLE IF NOT EXISTS saves (account TEXT, name TEXT, body TEXT NOT NULL, PRIMARY KEY (account, name));
        CREATE TABLE IF NOT EXISTS links (id TEXT PRIMARY KEY, account TEXT NOT NULL) WITHOUT ROWID;
        PRAGMA synchronous = NORMAL;
        """;

    /// <summary>
    /// Writes nothing, but fails where every command would: SQLite also opens a file that it can't write, and a newer version of the game
    /// may have changed the tables.
    /// </summary>
    const string Trial = """
        INSERT INTO accounts SELECT '', '' WHERE FALSE;
        INSERT INTO saves SELECT '', '', '' WHERE FALSE;
        INSERT INTO links SELECT '', '' WHERE FALSE;
        """;

    static readonly string[] Tables = ["accounts", "saves", "links"];

    /// <summary>Virus scanners and backups are mostly done within a second.</summary>
    static readonly TimeSpan patience = TimeSpan.FromSeconds(2);

    readonly Lock oneAtATime = new();
    SqliteConnection database;

    PlayerStore(SqliteConnection database) => this.database = database;

    /// <exception cref="ServerStartException">The folder can't be written, or its players can't be read.</exception>
    public static PlayerStore Open(string folder)
    {
        var path = Path.Combine(folder, FileName);
        SqliteConnection? database = null;
        try
        {
            OwnersOnly.CreateFolder(folder);
            WaitUntilFree(path);
            database = new SqliteConnection(new SqliteConnectionStringBuilder
            {
                DataSource = path,
                Pooling = false,
                DefaultTimeout = (int)patience.TotalSeconds,
            }.ConnectionString);
            database.Open();
            // What SQLite puts beside the file gets the file's own permissions.
            foreach (var file in FilesOf(path))
                OwnersOnly.Close(file);
            // The next start reads the log just as well, and the closing game needn't wait until it is worked in.
            raw.sqlite3_db_config(database.Handle, raw.SQLITE_DBCONFIG_NO_CKPT_ON_CLOSE, 1, out _);
            var store = new PlayerStore(database);
            store.Run(Schema);
            store.Run(Trial);
            return store;
        }
        catch (SqliteException damaged) when (IsDamage(damaged))
        {
            database?.Dispose();
            throw new ServerStartException(
                $"{path} is damaged: put back a good copy of the whole folder, or move the file away to start anew.", damaged);
        }
        catch (SqliteException held) when (held.SqliteErrorCode == raw.SQLITE_BUSY)
        {
            database?.Dispose();
            throw ServerStartException.InUse(path, held);
        }
        catch (SqliteException locked) when (locked.SqliteErrorCode == raw.SQLITE_READONLY)
        {
            database?.Dispose();
            throw new ServerStartException($"{path} can only be read: make yourself its owner, and lift its write protection.", locked);
        }
        catch (SqliteException foreign) when (foreign.SqliteErrorCode == raw.SQLITE_ERROR)
        {
            database?.Dispose();
            throw new ServerStartException(
                $"{path} comes from a newer version of the game: update this one, or choose another folder with --data DIR.", foreign);
        }
        catch (Exception refused) when (refused is SqliteException or IOException or UnauthorizedAccessException)
        {
            database?.Dispose();
            throw ServerStartException.CannotStoreIn(folder, refused);
        }
    }

    /// <summary>A store that ends with the process.</summary>
    public static PlayerStore InMemory()
    {
        var store = new PlayerStore(new SqliteConnection("Data Source=:memory:"));
        store.database.Open();
        store.Run(Schema);
        return store;
    }

    /// <summary>Does the work as one whole: kept when it returns, undone when it throws.</summary>
    public T InOneGo<T>(Func<T> work)
    {
        lock (oneAtATime)
        {
            // The disk was away at the last try, as a network disk may be when the computer wakes up.
            if (database.State == ConnectionState.Closed)
                database = Open(Path.GetDirectoryName(database.DataSource)!).database;
            // Somebody has deleted the folder. Until it is closed, the file that was there can still be read.
            if (database.DataSource is { Length: > 0 } path && !File.Exists(path))
                Rebuild();
            try
            {
                using var whole = database.BeginTransaction();
                var result = work();
                whole.Commit();
                return result;
            }
            catch (SqliteException failed) when (failed.SqliteErrorCode == raw.SQLITE_IOERR && File.Exists(database.DataSource))
            {
                // Files that were opened before a disk went away stay dead when it is back. The next command opens them anew.
                database.Dispose();
                throw;
            }
        }
    }

    public static bool IsDamage(Exception error) => error is SqliteException { SqliteErrorCode: raw.SQLITE_CORRUPT or raw.SQLITE_NOTADB };

    /// <summary>Puts the damaged file aside as "*.damaged", and goes on in a new one with every row that can still be read.</summary>
    public void Rebuild()
    {
        lock (oneAtATime)
        {
            var rescued = Tables.ToDictionary(table => table, Rescue);
            var path = database.DataSource;
            database.Dispose();
            foreach (var file in FilesOf(path))
                File.Move(file, file.Insert(path.Length, ".damaged"), overwrite: true);

            database = Open(Path.GetDirectoryName(path)!).database;
            foreach (var (table, rows) in rescued)
            {
                foreach (var row in rows)
                    Run($"INSERT OR IGNORE INTO {table} VALUES ({string.Join(", ", row.Select((_, i) => $"${i + 1}"))})", row);
            }
        }
    }

    /// <exception cref="Refusal">The account is there, but its record is damaged.</exception>
    public Account? Find(string id)
    {
        if (ReadRecord(id) is not { } record)
            return null;
        try
        {
            if (Json.Read<Account?>(record) is { } account && account.Player.id_user == id)
                return account;
        }
        catch (JsonException)
        {
            // Refused below, like a record that parses but isn't this account's.
        }
        throw new Refusal(ErrorCodes.UnableToLoadUser);
    }

    /// <summary>Writes the account, unless it stands there already as it is.</summary>
    public void Keep(Account account)
        => Run("INSERT INTO accounts VALUES ($1, $2) ON CONFLICT DO UPDATE SET record = $2 WHERE record <> $2",
            account.Player.id_user, Json.Write(account));

    public string NextId()
    {
        var place = int.Parse(Read("SELECT count(*) FROM accounts")!);
        while (ReadRecord(AccountId.Numbered(place)) is not null)
            place++;
        return AccountId.Numbered(place);
    }

    public string? FindSave(string account, string name)
        => Read("SELECT body FROM saves WHERE account = $1 AND name = $2", account, name);

    public void KeepSave(string account, string name, string body)
        => Run("INSERT INTO saves VALUES ($1, $2, $3) ON CONFLICT DO UPDATE SET body = $3", account, name, body);

    /// <summary>The account that a player of an outside network has been linked to.</summary>
    public string? FindLinked(string networkId) => Read("SELECT account FROM links WHERE id = $1", networkId);

    public void Link(string networkId, string account)
        => Run("INSERT INTO links VALUES ($1, $2) ON CONFLICT DO UPDATE SET account = $2", networkId, account);

    public void Dispose()
    {
        lock (oneAtATime)
            database.Dispose();
    }

    /// <summary>Windows keeps others from a file that a program holds, though it lets SQLite open it.</summary>
    /// <exception cref="ServerStartException">It is held for good.</exception>
    public static void WaitUntilFree(string path)
    {
        if (!OperatingSystem.IsWindows())
            return;
        for (var clock = Stopwatch.StartNew(); File.Exists(path); Thread.Sleep(50))
        {
            try
            {
                File.Open(path, FileMode.Open, FileAccess.ReadWrite, FileShare.ReadWrite).Dispose();
                return;
            }
            catch (UnauthorizedAccessException)
            {
                // Whoever opens it next will say so.
                return;
            }
            catch (IOException held)
            {
                if (clock.Elapsed > patience)
                    throw ServerStartException.InUse(path, held);
            }
        }
    }

    /// <summary>The database, its log and the log's index, as far as they are there.</summary>
    static IEnumerable<string> FilesOf(string path) => new[] { path, path + "-wal", path + "-shm" }.Where(File.Exists);

    string? ReadRecord(string id) => Read("SELECT record FROM accounts WHERE id = $1", id);

    /// <summary>The rows of a table up to the first damaged page.</summary>
    List<string[]> Rescue(string table)
    {
        var rows = new List<string[]>();
        try
        {
            using var command = Command($"SELECT * FROM {table}", []);
            using var reader = command.ExecuteReader();
            while (reader.Read())
                rows.Add([.. Enumerable.Range(0, reader.FieldCount).Select(column => $"{reader[column]}")]);
        }
        catch (SqliteException damaged) when (IsDamage(damaged))
        {
            // The rest of this table is lost.
        }
        return rows;
    }

    string? Read(string sql, params ReadOnlySpan<string> values)
    {
        using var command = Command(sql, values);
        return command.ExecuteScalar()?.ToString();
    }

    void Run(string sql, params ReadOnlySpan<string> values)
    {
        using var command = Command(sql, values);
        command.ExecuteNonQuery();
    }

    SqliteCommand Command(string sql, ReadOnlySpan<string> values)
    {
        var command = database.CreateCommand();
        command.CommandText = sql;
        for (var i = 0; i < values.Length; i++)
            command.Parameters.AddWithValue($"${i + 1}", values[i]);
        return command;
    }
}
