using Microsoft.Data.Sqlite;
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
        PRAGMA synchronous = NORMAL;
        PRAGMA journal_mode = WAL;
        -- Tables are made while there is nothing to lose yet.
        PRAGMA synchronous = OFF;
        CREATE TABLE IF NOT EXISTS accounts (id TEXT PRIMARY KEY, record TEXT NOT NULL) WITHOUT ROWID;
        CREATE TABLE IF NOT EXISTS saves (account TEXT, name TEXT, body TEXT NOT NULL, PRIMARY KEY (account, name));
        CREATE TABLE IF NOT EXISTS links (id TEXT PRIMARY KEY, account TEXT NOT NULL) WITHOUT ROWID;
        PRAGMA synchronous = NORMAL;
        """;

    readonly SqliteConnection database;
    readonly Lock oneAtATime = new();

    PlayerStore(SqliteConnection database) => this.database = database;

    /// <exception cref="ServerStartException">The folder can't be written, or its players can't be read.</exception>
    public static PlayerStore Open(string folder)
    {
        var path = Path.Combine(folder, FileName);
        SqliteConnection? database = null;
        try
        {
            Directory.CreateDirectory(folder);
            database = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = path, Pooling = false }.ConnectionString);
            database.Open();
            // The next start reads the log just as well, and the closing game needn't wait until it is worked in.
            raw.sqlite3_db_config(database.Handle, raw.SQLITE_DBCONFIG_NO_CKPT_ON_CLOSE, 1, out _);
            var store = new PlayerStore(database);
            store.Run(Schema);
            return store;
        }
        catch (SqliteException damaged) when (damaged.SqliteErrorCode is raw.SQLITE_CORRUPT or raw.SQLITE_NOTADB)
        {
            database?.Dispose();
            throw new ServerStartException(
                $"{path} is damaged: put back a good copy of the whole folder, or move the file away to start anew.", damaged);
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
            using var whole = database.BeginTransaction();
            var result = work();
            whole.Commit();
            return result;
        }
    }

    public Account? Find(string id)
        => Read("SELECT record FROM accounts WHERE id = $1", id) is { } record ? Json.Read<Account>(record) : null;

    /// <summary>Writes the account, unless it stands there already as it is.</summary>
    public void Keep(Account account)
        => Run("INSERT INTO accounts VALUES ($1, $2) ON CONFLICT DO UPDATE SET record = $2 WHERE record <> $2",
            account.Player.id_user, Json.Write(account));

    public string NextId()
    {
        var place = int.Parse(Read("SELECT count(*) FROM accounts")!);
        while (Find(AccountId.Numbered(place)) is not null)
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
