/*
 * Brings a database up to the tables the server expects and proves that it has them. BringUpToDate
 * lets TakeSteps run the missing groups of Steps, with their count kept in a row of the counter
 * table. It then takes all steps in an empty database in memory and compares what Describe reads
 * from both. A group's position is therefore its version: new groups belong at the end.
 */
namespace Orvel.Server.Storage;

/// <summary>The tables of the database, and the steps that bring an older file up to date.</summary>
static class Schema
{
    /// <summary>
    /// Shares the counter table with the row from which Counter draws its ids, so the two names
    /// must differ.
    /// </summary>
    private const string VersionCounter = "schema";

    /// <summary>
    /// Each inner array is one version. A file that has taken a group never runs it again, so a
    /// later change to that group would reach only new files, and older ones would fail the
    /// comparison in BringUpToDate. Order matters between groups too: Give fills four columns of
    /// state, the last of which the group before it adds.
    /// </summary>
    private static readonly FormattableString[][] Steps =
    [
        [
            $"""
            CREATE TABLE account (
                id INTEGER PRIMARY KEY,
                auth_key BLOB NOT NULL UNIQUE,
                player_key TEXT NOT NULL UNIQUE,
                invite_code TEXT NOT NULL UNIQUE,
                restore_password BLOB,
                restore_attempts INTEGER NOT NULL DEFAULT 0,
                restore_attempts_since INTEGER NOT NULL DEFAULT 0,
                last_login INTEGER NOT NULL DEFAULT 0,
                last_turn INTEGER NOT NULL DEFAULT 0)
            """,
            $"CREATE TABLE moved_key (auth_key BLOB PRIMARY KEY, account INTEGER NOT NULL)",
            $"CREATE TABLE state (account INTEGER, section TEXT, json BLOB NOT NULL, PRIMARY KEY (account, section))",
            $"CREATE TABLE log (id INTEGER PRIMARY KEY, account INTEGER NOT NULL, time INTEGER NOT NULL, json BLOB NOT NULL)",
            $"CREATE INDEX log_time ON log (time)",
            $"CREATE TABLE present (id INTEGER PRIMARY KEY, account INTEGER NOT NULL, json BLOB NOT NULL)",
            $"CREATE INDEX present_account ON present (account)",
            $"CREATE TABLE answer (account INTEGER, hash TEXT, path TEXT NOT NULL, time INTEGER NOT NULL, json BLOB NOT NULL, PRIMARY KEY (account, hash))",
            $"CREATE INDEX answer_time ON answer (time)",
        ],
        [
            $"CREATE TABLE session (account INTEGER PRIMARY KEY, token BLOB NOT NULL UNIQUE)",
        ],
        [
            $"CREATE TABLE shared_log (id INTEGER PRIMARY KEY, time INTEGER NOT NULL, json BLOB NOT NULL)",
            $"CREATE INDEX shared_log_time ON shared_log (time)",
        ],
        [
            $"CREATE TABLE identity (private_key BLOB NOT NULL)",
        ],
        [
            $"ALTER TABLE state ADD COLUMN checksum BLOB NOT NULL DEFAULT ''",
            $"ALTER TABLE present ADD COLUMN checksum BLOB NOT NULL DEFAULT ''",
            $"UPDATE state SET checksum = checksum_of(account, section, json) WHERE json_valid(CAST(json AS TEXT))",
            $"UPDATE present SET checksum = checksum_of(account, id, json) WHERE json_valid(CAST(json AS TEXT))",

            // Nothing is looked up by these. They repeat what nothing else does, so that a change on the disk is found.
            $"CREATE INDEX account_password ON account (restore_password)",
            $"CREATE INDEX counter_value ON counter (value)",
            $"CREATE INDEX identity_key ON identity (private_key)",
        ],
        [
            Give("shop", """{"player_shop_status":[],"player_exchange_status":[],"player_event_exchange_statuses":[]}"""),
            Give(
                "quest_status",
                """
                {"quest_statuses":[],"quest_area_statuses":[],"quest_mission_statuses":[],
                "player_trial_statuses":[],"player_trial_quest_statuses":[],"player_trial_walk_reward_statuses":[]}
                """),
            Give(
                "gacha",
                """{"player_gachas":[],"player_gacha_buttons":[],"player_gacha_roll_reward_statuses":[],"player_gacha_pickup_reward_statuses":[]}"""),
            Give("events", """{"player_event_cumulative_reward_statuses":[],"player_event_box_gacha_states":[]}"""),
            Give("matches", """{"player_rank_match":{"point":0}}"""),
            Give("crystal", """{"player_crystals":[]}"""),
            Give("diary", "{}"),
            $"""
            CREATE INDEX state_rank_points ON state
            (CASE WHEN json_valid(CAST(json AS TEXT)) THEN json_extract(CAST(json AS TEXT), '$.player_rank_match.point') END) WHERE section = 'matches'
            """,
            $"CREATE INDEX log_account ON log (account)",
        ],
    ];

    /// <exception cref="NotSupportedException">A newer game has written it.</exception>
    /// <exception cref="InvalidDataException">One of the game's tables or indexes is missing or changed. Others may stand beside them.</exception>
    public static void BringUpToDate(Sql sql)
    {
        // One transaction holds the statements and the new version number, so a failure midway
        // leaves the file at its old version, and the next call starts from the same group.
        sql.Transact(TakeSteps);
        using var model = new Sql(":memory:");
        model.Transact(TakeSteps);
        // Only what the model has and the file lacks counts. Without the index log_time, for
        // example, the model's line for it is left over and this throws; an additional table in
        // the file leaves nothing over.
        if (Describe(model).Except(Describe(sql)).Any())
            throw new InvalidDataException("It is damaged: not all tables of the game are in it.");
    }

    /// <summary>Gives a document to all accounts that lack it.</summary>
    /// <param name="json">What the game's clients are answered until something is written to it.</param>
    private static FormattableString Give(string section, string json) =>
        $"""
        INSERT OR IGNORE INTO state SELECT account, {section}, CAST({json} AS BLOB), checksum_of(account, {section}, CAST({json} AS BLOB))
        FROM state WHERE section = 'player'
        """;

    private static void TakeSteps(Sql sql)
    {
        // Stands outside Steps because the version is read from it before any step runs, and a
        // step puts an index on it.
        sql.Run($"CREATE TABLE IF NOT EXISTS counter (name TEXT PRIMARY KEY, value INTEGER NOT NULL)");
        // A new file has no such row, which reads as 0, so it takes all steps.
        var done = sql.Value<int>($"SELECT value FROM counter WHERE name = {VersionCounter}");
        // With six groups, a stored 7 stops here. Otherwise Skip would leave nothing to run, and
        // the last statement would lower the number to 6.
        if (done > Steps.Length)
            throw new NotSupportedException("It was written by a newer version of the game.");
        if (done == Steps.Length)
            return;
        // A file at 4 skips four groups and runs the fifth and sixth.
        foreach (var statement in Steps.Skip(done).SelectMany(step => step))
            sql.Run(statement);
        // Replaces the row of an older file and adds the one a new file lacks.
        sql.Run($"INSERT OR REPLACE INTO counter VALUES ({VersionCounter}, {Steps.Length})");
    }

    /// <summary>The text of a table keeps the line ends of the source from which the game was built.</summary>
    private static List<string> Describe(Sql sql) => sql.Rows(
        $"SELECT concat_ws(' ', type, name, tbl_name, replace(sql, char(13), '')) FROM sqlite_master",
        static row => row.GetString(0));
}
