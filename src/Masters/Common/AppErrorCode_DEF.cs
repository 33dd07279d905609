/*
 * Numbers the errors in loose groups: requests and sessions from 1, app versions and maintenance
 * from 9, counts and limits from 20, linking and restoring from 30. The numbers between, such as
 * 7, 8 and 14 to 19, have no name here.
 */
namespace Orvel.Masters;

public class AppErrorCode_DEF
{
    /// <summary>
    /// Zero is an error as well, so an int left at its default reads as this one and not as
    /// success.
    /// </summary>
    public const int INTERNAL_SERVER_ERROR = 0;
    public const int INVALID_REQUEST = 1;
    public const int INVALID_UUID = 2;
    public const int INVALID_SESSION = 3;
    public const int INVALID_REQUEST_HASH = 4;
    public const int DATE_HAS_CHANGED = 5;
    public const int BAN_USER = 6;
    public const int INVALID_APP_VERSION = 9;
    public const int OLD_APP_VERSION = 10;
    public const int NEW_APP_VERSION = 11;
    public const int MISMATCH_DATA_LOCK_VERSION = 12;
    public const int IN_MAINTENANCE = 13;
    public const int INSUFFICIENT_COUNT = 20;
    public const int LIMIT_OVER = 21;
    public const int OUT_OF_ACTIVE_TERM = 22;
    public const int NO_LINKED_ACCOUNT = 23;
    public const int EQUIPMENT_UPPER_LIMIT = 24;
    public const int EXPIRE_ITEM = 25;
    public const int LINKDATA_JWT_PARSE_ERROR = 30;
    public const int BAD_RESTORE_PARAMETER = 31;
    public const int ALREADY_TAKEN_OVER = 32;
    public const int DELETED_RESTORE_PLAYER = 33;
}
