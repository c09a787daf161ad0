using System.Reflection;
using Microsoft.Data.Sqlite;

namespace Kestova.Service;

/// <summary>
/// SQL as interpolated text in which every hole becomes a parameter: what a user typed never becomes part of a statement.
/// Each statement is prepared once.
/// </summary>
sealed class Db : IDisposable
{
    const int SecondsToWait = 2;

    readonly SqliteConnection connection;
    readonly Dictionary<string, SqliteCommand> prepared = [];

    public Db(string path)
    {
        connection = new(new SqliteConnectionStringBuilder { DataSource = path, Pooling = false, DefaultTimeout = SecondsToWait }.ToString());
        connection.Open();
    }

    public bool IsInTransaction => SQLitePCL.raw.sqlite3_get_autocommit(connection.Handle) == 0;

    /// <summary>Gives the number of rows that changed.</summary>
    public int Execute(FormattableString sql) => Prepare(sql).ExecuteNonQuery();

    /// <summary>The first column of the first row, or the type's default without one.</summary>
    public T? Value<T>(FormattableString sql) => Rows(sql, r => r.IsDBNull(0) ? default : r.GetFieldValue<T>(0)).FirstOrDefault();

    /// <summary>Fills a record for each row: columns go into the fields of the same name.</summary>
    public List<T> Rows<T>(FormattableString sql) where T : new()
    {
        FieldInfo[]? fields = null;
        return Rows(sql, row =>
        {
            fields ??= [.. Enumerable.Range(0, row.FieldCount).Select(i => typeof(T).GetField(row.GetName(i)) ?? throw new MissingFieldException(typeof(T).Name, row.GetName(i)))];
            object record = new T();
            for (var i = 0; i < fields.Length; i++)
            {
                if (!row.IsDBNull(i)) fields[i].SetValue(record, Convert.ChangeType(row.GetValue(i), fields[i].FieldType));
            }
            return (T)record;
        });
    }

    public List<T> Rows<T>(FormattableString sql, Func<SqliteDataReader, T> read)
    {
        using var rows = Prepare(sql).ExecuteReader();
        var all = new List<T>();
        while (rows.Read()) all.Add(read(rows));
        return all;
    }

    SqliteCommand Prepare(FormattableString sql)
    {
        if (!prepared.TryGetValue(sql.Format, out var command))
        {
            command = connection.CreateCommand();
            command.CommandText = string.Format(sql.Format, [.. Enumerable.Range(0, sql.ArgumentCount).Select(i => $"@{i}")]);
            for (var i = 0; i < sql.ArgumentCount; i++) command.Parameters.Add(new SqliteParameter { ParameterName = $"@{i}" });
            prepared.Add(sql.Format, command);
        }
        for (var i = 0; i < sql.ArgumentCount; i++) command.Parameters[i].Value = sql.GetArgument(i) ?? DBNull.Value;
        return command;
    }

    public void Dispose()
    {
        foreach (var command in prepared.Values) command.Dispose();
        connection.Dispose();
    }
}
