/*
 * Signs parents in by phone number, keeps their sessions, and manages the children under each
 * number up to the removal of everything. A sign-in starts with SendSms or a password and ends in
 * SignIn, which stores the hash of a new session token and gives the token itself to the app;
 * later requests show it to Identify. Codes and passwords are checked in steps: read the hash and
 * count a try in the store, compare outside it, then make the change in a second visit. What was
 * checked before the comparison may be outdated by then, so that second visit checks again
 * whatever it relies on.
 */
using System.Security.Cryptography;
using Kestova.Model;

namespace Kestova.Service;

/// <summary>The child that a request speaks for.</summary>
sealed class Child
{
    public long id;
    public string phone = "";
    public string settings = "";
}

/// <summary>Phone numbers, their children, and who may speak for them.</summary>
sealed class Accounts(Store store, ITextMessages messages)
{
    /// <summary>
    /// The minutes bound how old a code or removal request may be, and the others are counts per
    /// phone number. CodeMinutes is also named in the text message.
    /// </summary>
    const int CodeMinutes = 5, MostCodes = 5, RemovalMinutes = 10, SessionsKept = 20;

    /// <summary>The child, when the session belongs to its phone number. A sign-in is good for every child of the number.</summary>
    public static Child Identify(Db db, Fields fields)
    {
        var token = Secrets.HashToken(fields.Text("active_dev_id"));
        // The join on phone demands that child and session belong to the same number; a valid
        // token with a strange userid finds no row.
        var child = db.Rows<Child>($"SELECT child.id, phone, settings FROM child JOIN session USING (phone) WHERE child.id = {fields.Text("userid")} AND token = {token}").FirstOrDefault();
        // A phone in the request is optional, but must match when it is there. Each mismatch ends
        // in the same refusal, which doesn't tell what was wrong.
        return child is not null && (!fields.Has("phone") || fields.Phone == child.phone) ? child : throw Refusal.BadSession;
    }

    /// <summary>The family of a session.</summary>
    public static string PhoneOf(Db db, string session) =>
        db.Value<string>($"SELECT phone FROM session WHERE token = {Secrets.HashToken(session)}") ?? throw Refusal.BadSession;

    public async Task<WResponse> SendSms(Fields fields)
    {
        var phone = fields.Phone;
        // Refuses early, before the work of hashing is spent on a code that can't be stored.
        await store.Do(MayHaveAnother);
        // The upper bound is exclusive, so this gives 0 to 999999, and D6 keeps leading zeros: 42
        // becomes 000042.
        var code = RandomNumberGenerator.GetInt32(1_000_000).ToString("D6");
        var hash = await Secrets.Hash(code, Secrets.CodeRounds);
        // Asks again in the same visit as the insert, because other requests may have added codes
        // during the hashing. With four live codes a fifth goes in; with five it is refused.
        await store.Do(db => MayHaveAnother(db) && db.Execute($"INSERT INTO sms (phone, code, sent) VALUES ({phone}, {hash}, {fields.Ticks()})") > 0);
        messages.Send(phone, $"【Kestova英语】验证码 {code}，{CodeMinutes} 分钟内有效。请勿告诉他人。");
        // The code field of the answer stays blank: the code goes out in the text message alone.
        return new SendSMSResponse();

        // Gives true or throws, never false, so callers may ignore the result.
        bool MayHaveAnother(Db db)
        {
            // Clears outdated codes of all numbers, and those dated later than fields.Soon, before
            // the live ones are counted.
            db.Execute($"DELETE FROM sms WHERE sent NOT BETWEEN {fields.Ticks(CodeMinutes)} AND {fields.Soon}");
            // The earlier ones stay good, or any stranger could void the parent's own.
            return db.Value<int>($"SELECT count(*) FROM sms WHERE phone = {phone}") < MostCodes ? true : throw Refusal.TooManyCodes;
        }
    }

    /// <summary>Checks the typed code and gives what <see cref="UseCode"/> needs. Every look costs a try.</summary>
    async Task<string> CheckCode(Fields fields, string phone)
    {
        var hashes = await store.Do(db =>
        {
            var sent = db.Rows($"SELECT code FROM sms WHERE phone = {phone} AND sent BETWEEN {fields.Ticks(CodeMinutes)} AND {fields.Soon}", r => r.GetString(0));
            if (sent.Count == 0) throw Refusal.NoCode;
            // Taken before the comparison, and in a visit that ends before WrongCode can be
            // thrown, so a wrong guess still counts.
            Tries.Take(db, fields, phone, Tries.Code);
            return sent;
        });
        // Up to MostCodes codes can be live, so each is compared. The matching hash is returned
        // because it names the row that UseCode deletes.
        foreach (var hash in hashes)
            if (await Secrets.Matches(fields.Code, hash)) return hash;
        throw Refusal.WrongCode;
    }

    /// <summary>Part of the change that the code allows, so that it works once and is kept when the change fails.</summary>
    static void UseCode(Db db, string phone, string hash)
    {
        // No deleted row means that another request used the code between CheckCode and here.
        if (db.Execute($"DELETE FROM sms WHERE phone = {phone} AND code = {hash}") == 0) throw Refusal.NoCode;
        Tries.Forget(db, phone, Tries.Code);
    }

    public async Task<WResponse> LoginWithPhone(Fields fields)
    {
        var phone = fields.Phone;
        if (fields.Text("type") == "1")
        {
            var password = await store.Do(db =>
            {
                // An unknown number and a number without a password both give null here and get
                // the same refusal.
                var hash = db.Value<string>($"SELECT password FROM login WHERE phone = {phone}") ?? throw Refusal.NoPassword;
                Tries.Take(db, fields, phone, Tries.Password);
                return hash;
            });
            // ChangePassword trims as well; the two must agree, or a password typed with a space
            // around it would stop matching.
            if (!await Secrets.Matches(fields.Text("password").Trim(), password)) throw Refusal.WrongPassword;
            return await store.Do(db =>
            {
                Tries.Forget(db, phone, Tries.Password);
                return SignIn(db, fields, phone);
            });
        }
        var code = await CheckCode(fields, phone);
        return await store.Do(db =>
        {
            UseCode(db, phone, code);
            // The first sign-in by code creates the number and its first child. Later ones find
            // the rows there and leave them unchanged.
            db.Execute($"INSERT OR IGNORE INTO login (phone, created) VALUES ({phone}, {fields.TimeText})");
            db.Execute($"INSERT OR IGNORE INTO child (phone, account_type, created) VALUES ({phone}, 0, {fields.TimeText})");
            return SignIn(db, fields, phone);
        });
    }

    static WResponse SignIn(Db db, Fields fields, string phone)
    {
        var token = Secrets.NewToken();
        db.Execute($"INSERT INTO session (token, phone, created) VALUES ({Secrets.HashToken(token)}, {phone}, {fields.TimeText})");
        // Keeps the newest SessionsKept sessions. The comparison in ORDER BY is 1 only for the new
        // token, which puts it first even when others carry the same created time.
        db.Execute($"DELETE FROM session WHERE phone = {phone} AND token NOT IN (SELECT token FROM session WHERE phone = {phone} ORDER BY token = {Secrets.HashToken(token)} DESC, created DESC LIMIT {SessionsKept})");
        // The child with account_type 0 comes first, so a sign-in starts with it.
        return Login(db, db.Value<long>($"SELECT id FROM child WHERE phone = {phone} ORDER BY account_type"), token);
    }

    /// <summary>
    /// Hands back the token the request came with: changing to another child opens no new session.
    /// </summary>
    public static WResponse LoginWithUserId(Db db, Child child, Fields fields) => Login(db, child.id, fields.Text("active_dev_id"));

    static LoginResponse Login(Db db, long child, string token)
    {
        // Tells only whether a password is set, as 1 or 0, and not its hash. Both tables have a
        // created column, hence the prefixes: the child's own date and that of the first login.
        var profile = db.Rows<Profile>($"""
            SELECT id AS Id, name, nickname, phone, gender, birthday, pic, child.created, login_mode, 1 AS isactive,
                password IS NOT NULL AS password, login.created AS firstlogin_date, max(last_level, 1) AS selected_level
            FROM child JOIN login USING (phone) WHERE id = {child}
            """).Single();
        profile.point = Learning.Points(db, child);
        profile.study_degree = Learning.Passed(db, child);
        profile.study_cnt = db.Value<int>($"SELECT count(*) FROM study WHERE child = {child}");
        // A child counts as new until it has a nickname, which SetProfile gives.
        return new() { profile = profile, progress = Learning.Positions(db, child), active_dev_id = token, isNewUser = profile.nickname == "" };
    }

    public async Task<WResponse> ChangePassword(Fields fields)
    {
        var phone = fields.Phone;
        var password = fields.Text("password").Trim();
        if (password.Length is < 8 or > 64) throw new Refusal("1001", "请输入8-16位新密码");
        // A parent who is signed in proves it by the session, everybody else by a text message.
        var code = fields.Text("code") == "" ? null : await CheckCode(fields, phone);
        // Refuses a bad session before the hashing. Identify also compares the phone, so a session
        // can't change the password of another number.
        if (code is null) await store.Do(db => Identify(db, fields));
        var hash = await Secrets.Hash(password, Secrets.PasswordRounds);
        return await store.Do(db =>
        {
            // The session may have ended during the hashing, so it is checked again beside the
            // update.
            if (code is null) Identify(db, fields);
            else UseCode(db, phone, code);
            if (db.Execute($"UPDATE login SET password = {hash} WHERE phone = {phone}") == 0) throw Refusal.UnknownAccount;
            Tries.Forget(db, phone, Tries.Password);
            // Ends the other sessions of the number, while the one that asked stays signed in.
            db.Execute($"DELETE FROM session WHERE phone = {phone} AND token <> {Secrets.HashToken(fields.Text("active_dev_id"))}");
            return new WResponse();
        });
    }

    public static WResponse SetProfile(Db db, Child child, Fields fields)
    {
        var info = new ShortProfile
        {
            name = fields.Line("name"),
            nickname = fields.Line("nickname"),
            gender = fields.Number("gender", 0, 1),
            birthday = fields.Date("birthday", Wire.DayFormat).ToString(Wire.DayFormat),
        };
        db.Execute($"UPDATE child SET name = {info.name}, nickname = {info.nickname}, gender = {info.gender}, birthday = {info.birthday} WHERE id = {child.id}");
        // Returns the values as stored, the birthday rewritten in the day format, so the app can
        // take them over unchanged.
        return new SetProfileResponse { info = info };
    }

    public static WResponse SetLoginMode(Db db, Child child, Fields fields)
    {
        db.Execute($"UPDATE child SET login_mode = {fields.Number("login_mode", 0, 1)} WHERE id = {child.id}");
        return new();
    }

    public static WResponse GetAccountList(Db db, Child child, Fields fields) => new GetAccountListResponse
    {
        users = db.Rows<Account>($"SELECT id AS Id, account_type, pic, name, birthday, gender, 1 AS isactive FROM child WHERE phone = {child.phone} ORDER BY account_type"),
    };

    public static WResponse CreateAuxiliary(Db db, Child child, Fields fields)
    {
        AddSecondChild(db, child.phone, fields, fields.Date("birthday", Wire.DayFormat));
        return new();
    }

    /// <summary>
    /// Uses the name as nickname too, so a named second child isn't reported as a new user. The
    /// caller supplies the birthday already parsed.
    /// </summary>
    public static void AddSecondChild(Db db, string phone, Fields fields, DateTime birthday)
    {
        var name = fields.Line("name");
        var gender = fields.Number("gender", 0, 1);
        var added = db.Execute($"""
            INSERT OR IGNORE INTO child (phone, account_type, name, nickname, gender, birthday, created)
            VALUES ({phone}, 1, {name}, {name}, {gender}, {birthday.ToString(Wire.DayFormat)}, {fields.TimeText})
            """);
        // The insert is ignored when the number already has a child with account_type 1, which
        // leaves a count of 0.
        if (added == 0) throw new Refusal("1007", "这个手机号已经有两个孩子了。");
    }

    public static WResponse UploadStoreInfo(Db db, Child child, Fields fields)
    {
        // Stored with the phone number, so it holds for both children.
        db.Execute($"UPDATE login SET store_id = {fields.Text("store_id")} WHERE phone = {child.phone}");
        return new();
    }

    /// <summary>
    /// First step of a removal: the token given here must come back to RemoveUser within
    /// RemovalMinutes, with the same hardware text.
    /// </summary>
    public static WResponse GetToken(Db db, Fields fields)
    {
        var token = Secrets.NewToken();
        db.Execute($"DELETE FROM removal WHERE made < {fields.Ticks(RemovalMinutes)}");
        db.Execute($"INSERT INTO removal (token, hardware, made) VALUES ({Secrets.HashToken(token)}, {fields.Text("hardward")}, {fields.Ticks()})");
        return new GetTokenResponse { info = token };
    }

    /// <summary>Removes the phone number with all its children and everything they did.</summary>
    public async Task<WResponse> RemoveUser(Fields fields)
    {
        var phone = fields.Phone;
        // GetToken reads the key hardward; here hardware is preferred and the other spelling is
        // the fallback.
        var hardware = fields.Text(fields.Has("hardware") ? "hardware" : "hardward");
        var token = Secrets.HashToken(fields.Text("token"));
        var code = await CheckCode(fields, phone);
        await store.Do(db =>
        {
            UseCode(db, phone, code);
            // Deleting the request is also the check, so it works once. A refusal here comes after
            // UseCode in the same change, so the code isn't used up.
            if (db.Execute($"DELETE FROM removal WHERE token = {token} AND hardware = {hardware} AND made BETWEEN {fields.Ticks(RemovalMinutes)} AND {fields.Ticks()}") == 0) throw new Refusal("1002", "注销请求已失效，请重新操作。");
            // Has to run while the child rows still exist, because they tell which log entries
            // belong to the number.
            db.Execute($"DELETE FROM app_log WHERE userid IN (SELECT id FROM child WHERE phone = {phone})");
            // Whoever didn't hear the answer asks again: then nothing is left to remove.
            db.Execute($"DELETE FROM login WHERE phone = {phone}");
            db.Execute($"DELETE FROM sms WHERE phone = {phone}");
            db.Execute($"DELETE FROM tries WHERE phone = {phone}");
            return true;
        });
        await store.Clean();
        return new();
    }
}
