/*
 * Serves the terms pages, which are embedded in the assembly, and a form that adds a second child.
 * A GET puts the token from the query into a hidden field, and the POST brings it back to tell
 * whose phone number the child joins. CreateChild answers with a success page or with the same
 * form, refilled and with the reason on top.
 */
using System.Net;

namespace Kestova.Service;

/// <summary>The pages that the app shows in its page view: plain HTML without scripts.</summary>
static class Pages
{
    /// <summary>No child here is older.</summary>
    const int Oldest = 18;

    /// <summary>
    /// Read once, before the first lookup. A name without an embedded file makes that fail, and the
    /// table then stays unusable for the whole run.
    /// </summary>
    static readonly Dictionary<string, string> terms = new[] { "agreement3", "privacy_agreement3", "remove_agreement3" }.ToDictionary(name => name, Read);

    /// <summary>The HTML of a terms page, or null.</summary>
    public static string? Terms(string name) => terms.GetValueOrDefault(name);

    static string Read(string name)
    {
        using var file = new StreamReader(typeof(Pages).Assembly.GetManifestResourceStream($"{name}.html")!);
        return file.ReadToEnd();
    }

    /// <summary>
    /// Puts its arguments into the HTML as they are, so a caller must encode whatever a person
    /// typed. An empty message leaves the meta tag out.
    /// </summary>
    static string Page(string title, string body, string message = "") => $"""
        <!DOCTYPE html>
        <html lang="zh-CN">
        <head><meta charset="utf-8"><title>{title}</title>{(message == "" ? "" : $"""<meta name="message" content="{message}">""")}</head>
        <body>
        {body}
        </body>
        </html>
        """;

    public static void Map(IEndpointRouteBuilder app, Store store, Api api)
    {
        app.MapGet("/Help/{name}", context => Terms((string)context.GetRouteValue("name")!) is { } page ? Show(context, page) : NotFound(context));
        app.MapGet("/Wechat/h5_aux_create", context => Show(context, ChildForm(context.Request.Query["token"].ToString())));
        app.MapPost("/Wechat/h5_aux_create", async context => await Show(context, await CreateChild(context, store, api)));
    }

    static Task Show(HttpContext context, string page)
    {
        context.Response.ContentType = "text/html; charset=utf-8";
        return context.Response.WriteAsync(page);
    }

    static Task NotFound(HttpContext context)
    {
        context.Response.StatusCode = StatusCodes.Status404NotFound;
        return Task.CompletedTask;
    }

    static string ChildForm(string token, string error = "", string name = "", string gender = "0", string year = "", string month = "")
    {
        static string Safe(string text) => WebUtility.HtmlEncode(text);
        string Choice(string value, string label) => $"""<label><input type="radio" name="gender" value="{value}"{(gender == value ? " checked" : "")}> {label}</label>""";
        // Range takes a count, hence the + 1: from 1 to 12 gives twelve months. The choice is
        // compared as text, so "06" selects nothing and the browser shows the first entry.
        string Pick(string name, string chosen, int from, int to, string unit) =>
            $"""<select name="{name}">{string.Concat(Enumerable.Range(from, to - from + 1).Select(i => $"""<option value="{i}"{($"{i}" == chosen ? " selected" : "")}>{i}{unit}</option>"""))}</select>""";
        var now = DateTime.Today;
        return Page("添加孩子", $"""
            <h1>添加第二个孩子</h1>
            {(error == "" ? "<p>同一个手机号，两个孩子各学各的。</p>" : $"""<p class="error">{Safe(error)}</p>""")}
            <form method="post" action="/Wechat/h5_aux_create">
            <input type="hidden" name="token" value="{Safe(token)}">
            <p><label>孩子的昵称 <input type="text" name="name" maxlength="30" value="{Safe(name)}"></label></p>
            <p>{Choice("0", "男孩")} {Choice("1", "女孩")}</p>
            <p>出生年月</p>
            {Pick("year", year == "" ? $"{now.Year - 5}" : year, now.Year - Oldest, now.Year, "年")}
            {Pick("month", month == "" ? "6" : month, 1, 12, "月")}
            <p><button type="submit">添加</button></p>
            </form>
            <p><a href="message:close">返回</a></p>
            """);
    }

    static async Task<string> CreateChild(HttpContext context, Store store, Api api)
    {
        // Declared outside the try so that the catch can refill the form. It stays null when
        // reading the request fails, and the form then comes back empty.
        Fields? fields = null;
        try
        {
            fields = await api.ReadFields(context);
            if (string.IsNullOrWhiteSpace(fields.Text("name"))) throw new Refusal("1001", "请先填写孩子的昵称", "name");
            var year = fields.Number("year", fields.Now.Year - Oldest, fields.Now.Year);
            // Number gets the month's bounds first, because DateTime throws on a month such as 13.
            // No day is asked for: 2019 and 6 give 2019-06-01.
            var birthday = new DateTime(year, fields.Number("month", 1, 12), 1);
            await store.Do(db =>
            {
                Accounts.AddSecondChild(db, Accounts.PhoneOf(db, fields.Text("token")), fields, birthday);
                return true;
            });
            return Page("添加成功", """<h1>添加成功</h1><p>现在可以在设置里切换孩子了。</p><p><a href="message:success">完成</a></p>""", "success");
        }
        catch (Exception e) when (!context.RequestAborted.IsCancellationRequested)
        {
            // A request that was broken off goes past this catch, since nobody waits for the form.
            // Other failures, refusals and faults alike, become the text that Explain gives.
            string Typed(string name) => fields?.Typed(name) ?? "";
            return ChildForm(Typed("token"), api.Explain("h5_aux_create", e).Message, Typed("name"), Typed("gender"), Typed("year"), Typed("month"));
        }
    }
}
