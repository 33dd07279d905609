using Orvel.Masters;
using Orvel.Server.Content;
using Orvel.Server.Storage;

namespace Orvel.Server.Players;

/// <summary>What one request may read and change, in every account it concerns: all of it is kept, or nothing.</summary>
sealed class Transaction(Sql sql, World world, Moment now)
{
    private const int AnswersKept = 86400;
    private const int LogsKept = 30 * 86400;

    private readonly StateTable _states = new(sql);
    private readonly Counter _counter = new(sql);
    private readonly Dictionary<long, Account> _open = [];

    public World World { get; } = world;
    public Moment Now { get; } = now;

    public AccountTable Accounts { get; } = new(sql);
    public PresentTable Presents { get; } = new(sql);
    public LogTable Logs { get; } = new(sql);
    public SharedLogTable SharedLogs { get; } = new(sql);
    public AnswerTable Answers { get; } = new(sql);

    /// <summary>Changes what only the server's memory knows: once all is kept and before the next transaction begins, or not at all.</summary>
    public Action WhenKept { get; set; } = static () => { };

    /// <summary>Every account that the request has concerned.</summary>
    public IEnumerable<Account> Opened => _open.Values;

    public long NextId() => _counter.Next();

    /// <summary>For whoever makes the request.</summary>
    public Account Open(long id) => Find(id) ?? throw new Refusal(AppErrorCode_DEF.INVALID_SESSION, "The account has been deleted.");

    /// <summary>For somebody else, who may have deleted his account: then there is none.</summary>
    public Account? Find(long id)
    {
        if (_open.TryGetValue(id, out var account))
            return account;
        var documents = _states.Read(id);
        return documents.Count == 0 ? null : _open[id] = new Account(id, new Documents(id, documents), this);
    }

    public Account Create(long id)
    {
        var documents = new Documents(id, []);
        Section.BeginAll(documents);
        return _open[id] = new Account(id, documents, this);
    }

    /// <inheritdoc cref="StateTable.CountAbove"/>
    public int CountAbove(int rankPoints) => _states.CountAbove(rankPoints);

    /// <summary>Lets go of what nobody will ask for any more.</summary>
    public void ForgetOld()
    {
        Answers.Forget(before: Now.UnixSeconds - AnswersKept);
        Logs.Forget(before: Now.UnixSeconds - LogsKept);
        SharedLogs.Forget(before: Now.UnixSeconds - LogsKept);
    }

    public void Save()
    {
        foreach (var account in _open.Values)
        {
            foreach (var (section, json) in account.Documents.Changed())
                _states.Write(account.Id, section, json);
        }
    }
}
